import { z } from 'zod';
import { BannerSchema, RedirectSchema } from '../catalogue/schemas';
import { recordOf } from '../recordOf';

/** Any list of the menu may be missing. */
const listOf = <Item extends z.ZodType>(item: Item) => z.array(item).optional();

const MenuTagGroup = z.object({
  id: z.number(),
  name: z.string(),
  category_tags: listOf(z.object({ id: z.number(), name: z.string(), redirect: RedirectSchema })),
});
export type MenuTagGroup = z.infer<typeof MenuTagGroup>;

const MenuBrandGroup = z.object({
  id: z.string(),
  name: z.string(),
  brands: listOf(z.object({ id: z.number(), name: z.string(), image: z.string().optional() })),
});
export type MenuBrandGroup = z.infer<typeof MenuBrandGroup>;

const ShoppingPagesEntry = z.object({
  id: z.string(),
  type: z.literal('shopping_pages'),
  attributes: z.object({
    shopping_page: z
      .object({
        id: z.number(),
        name: z.string(),
        category_groups: listOf(
          z.object({ id: z.number(), name: z.string(), sub_category_groups: listOf(MenuTagGroup) }),
        ),
      })
      .optional(),
  }),
});

const BrandsTabEntry = z.object({
  id: z.string(),
  type: z.literal('brands_tab'),
  attributes: z.object({
    name: z.string(),
    brand_groups: listOf(z.object({ id: z.string(), name: z.string(), sub_category_groups: listOf(MenuBrandGroup) })),
  }),
});

/** The category menu: shopping pages with their tags, and the clinics by group. */
export const CategoriesSchemaResponse = z.object({
  data: z.array(z.discriminatedUnion('type', [ShoppingPagesEntry, BrandsTabEntry])).optional(),
});
export type CategoriesSchemaResponse = z.infer<typeof CategoriesSchemaResponse>;
export type MenuEntry = NonNullable<CategoriesSchemaResponse['data']>[number];

/** The tag chips of a category page. */
export const CategoryTagsResponse = z.object({
  data: z
    .array(
      recordOf(z.object({ name: z.string(), background_color: z.string().optional(), image: z.string().optional() })),
    )
    .optional(),
});
export type CategoryTagsResponse = z.infer<typeof CategoryTagsResponse>;

/** The selected brands of a category page. */
export const CategoryBrandsResponse = z.object({
  data: z.array(recordOf(z.object({ name: z.string(), image: z.url(), redirect: RedirectSchema }))).optional(),
});
export type CategoryBrandsResponse = z.infer<typeof CategoryBrandsResponse>;

export const CategoryBannersResponse = z.object({ data: z.array(BannerSchema).optional() });
