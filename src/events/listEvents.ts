import type { BranchDataItemSchema } from '@/api/branches/schemas';
import type { BrandGroupSchema, ProductsDataSchema } from '@/api/catalogue/schemas';
import type { ProfileRecommendationsSchema } from '@/api/home/feedSchemas';
import type { AppHomeScreenSchema, DiscoverWidgetSchema } from '@/api/home/schemas';
import { joinValues } from './itemFormats';
import { toAppsFlyer } from './services';
import { useTrackOnce } from './useTrackOnce';

type Listed = { id: string | number; category?: string };

const listed = (packages?: { id: string; attributes: { category?: string } }[]): Listed[] =>
  (packages ?? []).map(({ id, attributes }) => ({ id, category: attributes.category }));

const isPackage = (item: object): item is ProductsDataSchema => 'type' in item && item.type === 'package';

const listedInFeed = (feed: ProfileRecommendationsSchema) => listed(feed?.filter(isPackage));

/** Sends the packages of a list, each only once. Nothing is sent while the list is empty. */
const listView = <Input>(packagesIn: (input: Input) => Listed[]) =>
  toAppsFlyer((input: Input) => {
    const categories = new Map<Listed['id'], Listed['category']>();
    for (const { id, category } of packagesIn(input)) {
      if (!categories.has(id)) categories.set(id, category);
    }
    if (categories.size === 0) return;
    return [
      'af_list_view',
      { af_content_type: joinValues([...categories.values()]), af_content_list: joinValues([...categories.keys()]) },
    ];
  });

type HomeInput = {
  home_screen?: { data?: { attributes: AppHomeScreenSchema } };
  recommendations?: ProfileRecommendationsSchema;
};
const logHomeList = listView(({ home_screen, recommendations }: HomeInput) => {
  const tags = home_screen?.data?.attributes?.category_tags?.data ?? [];
  return [...tags.flatMap(({ attributes }) => listed(attributes.packages?.data)), ...listedInFeed(recommendations)];
});
export const useHomeListAnalytics = (input: HomeInput) => useTrackOnce(input, logHomeList);

type DiscoverInput = { highlights?: DiscoverWidgetSchema[] };
const logDiscoverList = listView(({ highlights }: DiscoverInput) =>
  (highlights ?? []).flatMap(({ attributes }) => listed(attributes.packages?.data)),
);
export const useDiscoverListAnalytics = (input: DiscoverInput) => useTrackOnce(input, logDiscoverList);

type ProfileInput = { products?: ProfileRecommendationsSchema };
const logProfileList = listView(({ products }: ProfileInput) => listedInFeed(products));
export const useProfileListAnalytics = (input: ProfileInput) => useTrackOnce(input, logProfileList);

type ProductsInput = { products?: ProductsDataSchema[] };
const logProductsList = listView(({ products }: ProductsInput) => listed(products));
export const useAppsFlyerListView = (input: ProductsInput) => useTrackOnce(input, logProductsList);

type BrandsInput = { brands?: BrandGroupSchema[] };
const logBrandsList = listView(({ brands }: BrandsInput) =>
  (brands ?? []).flatMap(({ attributes }) => listed(attributes.packages)),
);
export const useAppsFlyerBrandsListView = (input: BrandsInput) => useTrackOnce(input, logBrandsList);

/** Each branch in a list comes with one package. */
type BranchesInput = { branches?: BranchDataItemSchema[] };
const logBranchesList = listView(({ branches }: BranchesInput) =>
  (branches ?? []).flatMap(({ attributes }) => attributes.package ?? []),
);
export const useAppsFlyerBranchesListView = (input: BranchesInput) => useTrackOnce(input, logBranchesList);
