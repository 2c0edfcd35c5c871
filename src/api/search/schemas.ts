import { z } from 'zod';

/** A popular search; pressing it searches its name. */
export const SearchSuggestionDiscovery = z.object({
  id: z.number(),
  name: z.string().optional(),
  link: z.string().optional(),
  target_id: z.number().optional(),
  target_type: z.string().optional(),
});
export type SearchSuggestionDiscovery = z.infer<typeof SearchSuggestionDiscovery>;

export const SearchSuggestionDiscoveries = z.array(SearchSuggestionDiscovery);

/** The content of the search page before anything is typed. */
export const SearchSuggestionsResponse = z.object({
  search_discovery: SearchSuggestionDiscoveries.optional(),
  top_products_list: z.array(z.object({ id: z.number(), name: z.string() })).optional(),
  top_brands_list: z.array(z.object({ id: z.number(), name: z.string(), image: z.string() })).optional(),
});
export type SearchSuggestionsResponse = z.infer<typeof SearchSuggestionsResponse>;

/** Another set of popular searches. */
export const SearchSuggestionsRefreshResponse = z.object({ search_discovery: SearchSuggestionDiscoveries.optional() });

/** Completions of the typed text. */
export const SearchSuggestionsQueryResponse = z.object({
  suggestions: z.array(z.object({ id: z.number(), title: z.string().optional() })).optional(),
});
