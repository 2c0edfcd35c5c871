import { categoryScope } from '@/api/catalogue/packageScopes';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { usePackages, usePackagesFilters } from '@/api/catalogue/usePackages';
import { itemsOf } from '@/api/itemsOf';
import { useI18n } from '@/base/texts/useI18n';
import { ProductCard } from '@/catalogue/products/ProductCard';
import { StickyBarList } from '@/catalogue/StickyBarList';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useAppsFlyerListView } from '@/events/listEvents';
import type { Category } from '../api/listingKeys';
import { useCategoryHead } from '../api/useCategoryHead';
import { CategoryFrame } from '../CategoryFrame';
import { CategoryListing, type CategoryListProps } from '../CategoryListing';
import { useCategoryVisitTracker } from '../useCategoryVisitTracker';
import { SurgeryWebPage } from './SurgeryWebPage';

/** The id of the shop's category for surgery. */
export const SURGERY_PAGE = 14;

/** The id of the brand that offers all surgery. */
const SURGERY_BRAND = 2092;
const SCOPE = categoryScope(SURGERY_PAGE, SURGERY_BRAND);

const NAME = 'ผ่าตัดกับ VUduza';
const SLUG = 'surgeries';

/** The surgery category: a list of packages below the shop's web page about them. */
export const SurgeryListView = ({ category, ...page }: CategoryListProps & { category: Category }) => {
  const { i18n } = useI18n();
  const { filtersQueries, filtersQueriesState } = page.filters;
  const packages = usePackages(SCOPE, filtersQueries);
  const searchFilters = usePackagesFilters(SCOPE, filtersQueriesState);
  const head = useCategoryHead(category, { hasCarousel: false });
  useCategoryVisitTracker(category, NAME, SLUG);

  const [first] = packages.data?.pages ?? [];
  useAppsFlyerListView({ products: itemsOf([first]) });

  const card = (item: ProductsDataSchema) => <ProductCard item={item} />;
  const waitingTitle = i18n.t(packages.isError ? 'texts.something_went_wrong' : 'texts.loading');

  return (
    <CategoryFrame category={category} title={first ? NAME : waitingTitle} name={first && NAME} slug={SLUG}>
      <WhenLoaded query={packages}>
        {({ pages }) => {
          const data = itemsOf(pages);
          return (
            <CategoryListing
              {...page}
              head={head}
              searchFilters={searchFilters}
              isLoading={head.isLoading}
              hasItems={data.length > 0}
              above={head.tags.length > 0 && <SurgeryWebPage title={NAME} />}
            >
              {(list) => (
                <StickyBarList
                  {...list}
                  {...refreshableListProps(packages)}
                  data={data}
                  keyOf={({ id }) => id}
                  renderItem={card}
                />
              )}
            </CategoryListing>
          );
        }}
      </WhenLoaded>
    </CategoryFrame>
  );
};
