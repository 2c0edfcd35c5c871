/*
 * Loads a category's brands, filters and head content, then puts them together into one scrolling
 * page. The brands query drives the page: its first page supplies the name, slug, coupons and tag
 * carousels, and all loaded pages together supply the list. `CategoryFrame` is rendered at once
 * with a waiting title, while the content inside it depends on `WhenLoaded`. `CategoryListing`
 * then hands back the list props that are passed on to the brand list.
 */
import { itemsOf } from '@/api/itemsOf';
import { useUserLocation } from '@/api/session/geolocation';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { SingleBannerCarousel } from '@/catalogue/banners/SingleBannerCarousel';
import { BANNER_CAROUSEL_HEIGHT } from '@/catalogue/banners/SingleBannerCarouselItem';
import { BrandsProductsVerticalFlatList } from '@/catalogue/brands/BrandsProductsVerticalFlatList';
import { CouponBlock } from '@/catalogue/coupons/CouponBlock';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { useAppsFlyerBrandsListView } from '@/events/listEvents';
import type { Category } from './api/listingKeys';
import { useCategoryBrandsFilters } from './api/useCategoryBrandsFilters';
import { useCategoryBrandsList } from './api/useCategoryBrandsList';
import { useCategoryHead } from './api/useCategoryHead';
import { CategoryFrame } from './CategoryFrame';
import { CategoryListing, type CategoryListProps } from './CategoryListing';
import { CategoryQuizBanner } from './CategoryQuizBanner';
import { TagSection } from './TagSection';
import { useCategoryVisitTracker } from './useCategoryVisitTracker';

/**
 * Counted twice on purpose: as the carousel's bottom margin and in `tagsTop`. If the two differed,
 * scrolling to the tags would stop at the wrong place.
 */
const BANNER_GAP = 8;

/** The only category that has a quiz. */
const DENTAL = 'dental-clinics';

/** A category's brands with their packages, below the banners, coupons and tags that the shop has set for it. */
export const CategoryDetailsListScreen = ({ category, ...page }: CategoryListProps & { category: Category }) => {
  const { i18n } = useI18n();
  const { id, isTag } = category;
  const { filtersQueries, filtersQueriesState } = page.filters;
  // The filters query is enabled once the location lookup reports that it has been fetched. The
  // brands query gets no such condition.
  const { isFetched: isPlaceKnown } = useUserLocation();
  const brands = useCategoryBrandsList(category, filtersQueries);
  const searchFilters = useCategoryBrandsFilters(category, filtersQueriesState, { enabled: isPlaceKnown });
  const head = useCategoryHead(category);
  const { openCoupons } = useNavigateToCoupons({ sort: 'online' });

  // Before the first load there are no pages, so `first` is undefined and the name and slug fall
  // back to empty strings. Later pages don't affect the title, coupons or tag carousels, because
  // `meta` is read from the first page alone.
  const [first] = brands.data?.pages ?? [];
  const { name = '', url: slug = '', online_coupons, tag_carousels } = first?.meta ?? {};
  // Both tracking hooks are called on each render, also before loading, when they receive empty
  // strings and no first page.
  useCategoryVisitTracker(category, name, slug);
  useAppsFlyerBrandsListView({ brands: itemsOf([first]) });

  // Seen only while there is no first page. Once one exists the title is the category's name, even
  // if the query reports an error later.
  const waitingTitle = i18n.t(brands.isError ? 'texts.something_went_wrong' : 'texts.loading');

  const question = {
    context: { type: 'category', data: { id: String(id), name } },
    message: i18n.t('prompts.ask_for_category', { name }),
  };

  // `name` stays undefined until the first page exists, unlike `title`. `CategoryFrame` tests for
  // exactly that before it passes screenshot properties or mounts the location permission modal,
  // so passing the empty fallback name here would start both too early.
  return (
    <CategoryFrame category={category} title={first ? name : waitingTitle} name={first && name} slug={slug}>
      <WhenLoaded query={brands}>
        {({ pages }) => {
          // The list gets the items of all loaded pages, whereas the brand view event above gets
          // those of the first page. With carousel banners the tags begin at the carousel's height
          // plus 8; without them they begin at 0.
          const data = itemsOf(pages);
          return (
            <CategoryListing
              {...page}
              head={head}
              searchFilters={searchFilters}
              isLoading={head.isLoading || searchFilters.isLoading}
              hasItems={data.length > 0}
              tagsTop={head.carouselBanners.length > 0 ? BANNER_CAROUSEL_HEIGHT + BANNER_GAP : 0}
              above={
                head.carouselBanners.length > 0 && (
                  <SingleBannerCarousel data={head.carouselBanners} style={{ marginBottom: BANNER_GAP }} />
                )
              }
              below={[
                !isTag && slug === DENTAL && (
                  <CategoryQuizBanner
                    key="quiz"
                    onPress={() => openRoute('quiz', { screen: 'details', params: { category_id: id, slug } })}
                  />
                ),
                <CouponBlock
                  key="coupons"
                  kind="online"
                  coupons={online_coupons?.data}
                  title={i18n.t('texts.coupon_for_new_customers')}
                  onPress={openCoupons}
                  mainButton={{ text: i18n.t('buttons.collect_all'), onPress: openCoupons }}
                  style={{ marginBottom: 10 }}
                />,
                ...(tag_carousels?.data ?? []).map((section, index) => (
                  <TagSection key={section.id || index} section={section} />
                )),
              ]}
            >
              {(list) => (
                <BrandsProductsVerticalFlatList
                  {...list}
                  {...refreshableListProps(brands)}
                  data={data}
                  extraProductData={{ category_id: id, category_tag: isTag }}
                />
              )}
            </CategoryListing>
          );
        }}
      </WhenLoaded>
      {first && <ChatAiButton offset={12} question={question} />}
    </CategoryFrame>
  );
};
