import {
  branchScope,
  brandScope,
  categoryScope,
  type PackageScope,
  sectionScope,
  tagScope,
} from '@/api/catalogue/packageScopes';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { PackagesModalParams } from '@/base/routes/params';

const IDS = ['brand_id', 'branch_id', 'category_id', 'section_id', 'category_tag_id'] as const;

type ScopeIds = Partial<Record<(typeof IDS)[number], number>>;

/** Leaves out the ids that are 0: links send it for those that they don't use. */
export const parseScopeIds = (params: PackagesModalParams = {}): ScopeIds =>
  Object.fromEntries(
    IDS.flatMap((name) => {
      const id = toOptionalNumber(params[name]);
      return id ? [[name, id]] : [];
    }),
  );

type Listed = { scope?: PackageScope; listId: string };

/** What the page lists, and the list's name in analytics. */
export const scopeOf = ({ brand_id, branch_id, category_id, section_id, category_tag_id }: ScopeIds): Listed => {
  if (brand_id && category_id) {
    return { scope: categoryScope(category_id, brand_id), listId: 'list_products_category_brand_modal' };
  }
  if (brand_id && !category_tag_id) return { scope: brandScope(brand_id), listId: 'list_products_brand_modal' };
  if (branch_id) return { scope: branchScope(branch_id), listId: 'list_products_branch_modal' };
  if (section_id) return { scope: sectionScope(section_id), listId: 'list_products_highlight_modal' };
  if (brand_id && category_tag_id) {
    return { scope: tagScope(category_tag_id, brand_id), listId: 'list_products_brand_modal' };
  }
  return { listId: 'list_products_modal' };
};
