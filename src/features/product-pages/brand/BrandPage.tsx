import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { ArticleCard } from '@/catalogue/articles/ArticleCard';
import type { FilterGroup } from '@/catalogue/filters/filtersState';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { type FiltersQueryResult, useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { transformMediaData } from '@/device/gallery/media';
import { Heading } from '@/elements/Heading';
import { OptionalPart } from '@/elements/OptionalPart';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { SINGLE_IMAGE_CAROUSEL_HEIGHT } from '../gallery/SingleImageCarousel';
import { ContentSheet } from '../place/ContentSheet';
import { PackagesSection } from '../place/PackagesSection';
import { PlaceCoupons } from '../place/PlaceCoupons';
import { PlaceHeader } from '../place/PlaceHeader';
import { PlacePage } from '../place/PlacePage';
import { usePageScroll } from '../place/usePageScroll';
import { BrandOffers } from './BrandOffers';
import { BrandPictures } from './BrandPictures';
import { BrandReviews } from './BrandReviews';
import { BrandSummary } from './BrandSummary';
import { partnerLook } from './partnerLook';
import type { Brand } from './useBrand';

/** Scrolled this far, the brand's name is out of sight: the header shows it, and the filters stay below the header. */
const NAME_GONE = 180;

const VIEW_ALL_FROM = 10;

const BAR_HEIGHT = 40;
/** From the header to the first package, which has a margin of its own. */
const LIST_GAP = 35;
const GROUPS: FilterGroup[] = ['sort', 'category'];

type Props = {
  brand: Brand;
  banners: BannerSchema[];
  filters: ListingFilters;
  searchFilters: FiltersQueryResult;
};

/** A brand's page. Uses the loaded brand's id, not the route's: while the next brand loads, the last one is still shown. */
export const BrandPage = ({ brand, banners, filters, searchFilters }: Props) => {
  const { i18n } = useI18n();
  const id = Number(brand.id);
  const { attributes } = brand;
  const { name, full_url, media, top_seller, offline_coupons, packages, reviews, articles } = attributes;
  const look = partnerLook(attributes);
  const pictures = transformMediaData(media, ['brand']);
  const hasPictures = pictures.length > 0;

  const { page, offset, list, headerBottom, showList } = usePageScroll();
  const [isNameGone, setNameGone] = useState(false);
  useAnimatedReaction(
    () => offset.get() >= NAME_GONE,
    (isGone, wasGone) => {
      if (isGone !== wasGone) scheduleOnRN(setNameGone, isGone);
    },
  );

  const handlers = useProductsFiltersHandlers({
    filters,
    searchFilters,
    groups: GROUPS,
    onOpenFilter: () => showList({ gap: LIST_GAP, atLeast: NAME_GONE }),
  });
  // Filters that match no package have to stay visible, so that the user can remove them.
  const isFiltered = Object.values(filters.filtersQueries).some(Boolean);
  const hasPackages = packages.length > 0 || isFiltered;
  const hasSheet = hasPackages || reviews.reviews.length > 0 || articles.length > 0;

  return (
    <PlacePage
      kind="brand"
      id={id}
      name={name}
      url={full_url}
      question={i18n.t('prompts.ask_for_brand', { name })}
      scroll={{ page, offset }}
      header={<PlaceHeader title={isNameGone ? name : undefined} isOverPicture={!isNameGone} />}
      headerFade={hasPictures ? SINGLE_IMAGE_CAROUSEL_HEIGHT : 100}
      background={look.background}
      isCovered={handlers.group !== undefined}
      over={
        hasPackages && (
          <>
            {isNameGone && (
              <View style={[styles.bar, { top: headerBottom }]}>
                <ProductsFilters filters={handlers} rounded={false} style={styles.low} />
              </View>
            )}
            <ProductsFiltersDropdown filters={handlers} scrollDelay={200} style={{ top: headerBottom + BAR_HEIGHT }} />
          </>
        )
      }
    >
      <ProgressiveSections initialCount={3} areOptional>
        {hasPictures && <BrandPictures pictures={pictures} topSeller={top_seller} look={look} />}
        <BrandSummary brand={brand} look={look} hasPictures={hasPictures} />
        <PlaceCoupons
          kind="offline"
          coupons={offline_coupons}
          place={{ brand_id: id }}
          partner={look.isPartner ? look : undefined}
          style={styles.coupons}
        />
        <BrandOffers brand={brand} banners={banners} look={look} />
        {hasSheet && (
          <ContentSheet>
            <ProgressiveSections initialCount={1} areOptional>
              {hasPackages && (
                <PackagesSection
                  ref={list}
                  data={packages}
                  viewAllFrom={VIEW_ALL_FROM}
                  scope={{ brand_id: id }}
                  listId="list_products_brand"
                />
              )}
              {reviews.reviews.length > 0 && <BrandReviews brandId={id} reviews={reviews} />}
              {articles.length > 0 && (
                <View style={styles.articles}>
                  <Heading text={i18n.t('buttons.articles')} style={styles.title} />
                  {articles.map((article) => (
                    <OptionalPart key={article.id} resetKey={article}>
                      <ArticleCard {...article} />
                    </OptionalPart>
                  ))}
                </View>
              )}
            </ProgressiveSections>
          </ContentSheet>
        )}
      </ProgressiveSections>
    </PlacePage>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0 },
  low: { minHeight: BAR_HEIGHT },
  coupons: { marginTop: 14 },
  articles: { marginTop: 28 },
  title: { marginHorizontal: 16, marginBottom: 4 },
});
