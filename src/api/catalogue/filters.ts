import { z } from 'zod';

const text = z.string().optional();

/** Queries that filter one brand's products. Lists are ids joined by ",", prices are numbers written as text. */
export const packageFilters = {
  /** The `type` of a sort choice. */
  sort: text,
  /** "asc" or "desc". */
  direction: text,
  category_tags: text,
  price_gte: text,
  price_lte: text,
};

/** Queries that filter by place, rating and brand options. */
export const placeFilters = {
  location_districts: text,
  location_public_transit_stations: text,
  locations: text,
  rate: text,
  brand_options: text,
};

/** Queries that filter a listing of brands. */
export const listingFilters = { ...packageFilters, ...placeFilters, initial_price_gte: text, initial_price_lte: text };

const filterItems = z.array(z.object({ id: z.number(), name: z.string() }));
const FilterGroup = z.object({ type: z.string(), name: z.string(), filter_items: filterItems.optional() }).optional();

/** The sort orders and filters of a listing, and how many products match the current choice. */
export const FiltersResponse = z.object({
  filters: z.object({
    sort: z
      .object({
        type: z.string(),
        name: z.string(),
        filter_items: z.array(z.object({ type: z.string(), name: z.string(), direction: z.string() })).optional(),
      })
      .optional(),
    filter_by: z.object({
      category_tags: FilterGroup,
      location_districts: FilterGroup,
      location_public_transit_stations: FilterGroup,
      locations: FilterGroup,
      rating: z.object({ type: z.string(), name: z.string(), filter_items: filterItems }).optional(),
      price_range: z
        .object({
          type: z.string(),
          name: z.string().optional(),
          filter_items: z
            .object({
              price_gte: z.number().optional(),
              price_lte: z.number().optional(),
              /** The slider's handles; missing while no price filter is applied. */
              current_price_gte: z.number().optional(),
              current_price_lte: z.number().optional(),
              /** The slider's outer bounds; without them `price_gte` and `price_lte`. */
              initial_price_gte: z.number().optional(),
              initial_price_lte: z.number().optional(),
            })
            .optional(),
        })
        .optional(),
    }),
    brand_options: z
      .object({
        type: z.string(),
        name: z.string(),
        filter_items: z.array(z.object({ id: z.number(), name: z.string(), type: z.string() })).optional(),
      })
      .optional(),
  }),
  meta: z.object({ total_count: z.number().optional() }).optional(),
});
export type FiltersResponse = z.infer<typeof FiltersResponse>;
