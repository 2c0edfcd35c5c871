import { z } from 'zod';
import { BannerSchema, RedirectSchema } from '../catalogue/schemas';
import { recordOf } from '../record';

const CategoryTag = z.object({ id: z.number(), name: z.string(), redirect: RedirectSchema });
const MenuBrand = z.object({ id: z.number(), name: z.string(), image: z.url() });

const ShoppingPagesEntry = z.object({
  id: z.string(),
  type: z.literal('shopping_pages'),
  attributes: z.object({
    shopping_page: z.object({
      id: z.number(),
      name: z.string(),
      category_groups: z.array(
        z.object({
          id: z.number(),
          name: z.string(),
          sub_category_groups: z.array(
            z.object({ id: z.number(), name: z.string(), category_tags: z.array(CategoryTag) }),
          ),
        }),
      ),
    }),
  }),
});

const BrandsTabEntry = z.object({
  id: z.string(),
  type: z.literal('brands_tab'),
  attributes: z.object({
    name: z.string(),
    brand_groups: z.array(
      z.object({
        id: z.string(),
        name: z.string(),
        sub_category_groups: z.array(z.object({ id: z.string(), name: z.string(), brands: z.array(MenuBrand) })),
      }),
    ),
  }),
});

/** The category menu: shopping pages with their tags, and the clinics by group. */
export const CategoriesSchemaResponse = z.object({
  data: z.array(z.discriminatedUnion('type', [ShoppingPagesEntry, BrandsTabEntry])),
});
export type CategoriesSchemaResponse = z.infer<typeof CategoriesSchemaResponse>;

/** The tag chips of a category page. */
export const CategoryTagsResponse = z.object({
  data: z.array(
    recordOf(z.object({ name: z.string(), background_color: z.string().nullish(), image: z.string().nullish() })),
  ),
});
export type CategoryTagsResponse = z.infer<typeof CategoryTagsResponse>;

/** The selected brands of a category page. */
export const CategoryBrandsResponse = z.object({
  data: z.array(recordOf(z.object({ name: z.string(), image: z.url(), redirect: RedirectSchema }))),
});
export type CategoryBrandsResponse = z.infer<typeof CategoryBrandsResponse>;

export const CategoryBannersResponse = z.object({ data: z.array(BannerSchema) });
export type CategoryBannersResponse = z.infer<typeof CategoryBannersResponse>;
