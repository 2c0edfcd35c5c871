/*
 * Takes the home's response apart and hands each part to its shelf. The parts may be missing: the
 * highlights and the brands draw nothing when they are empty, but the flash deals and the takeover
 * read `attributes` at once, so these two are checked here first.
 */
import type { AppHomeScreenSchema } from '@/api/home/schemas';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { FlashDeals } from './FlashDeals';
import { HighlightsCarousel } from './HighlightsCarousel';
import { SelectedBrands } from './SelectedBrands';
import { TakeOverCarousel } from './TakeOverCarousel';

/** The home's sections between the first screen and the feed, in this order. */
export const HomeShelves = ({ screen }: { screen: AppHomeScreenSchema }) => {
  const campaign = screen.discount_campaign?.data;
  const banners = screen.mobile_widgets_banners;
  const takeOver = screen.takeover_section?.data;
  // The packages' count is compared through a ternary with null, since `&&` would hand on a 0 as a
  // child when the list is empty.
  return (
    <ProgressiveSections initialCount={1} areOptional>
      {campaign?.attributes?.packages?.data?.length ? <FlashDeals campaign={campaign} /> : null}
      <HighlightsCarousel kind="health" banners={banners?.health?.data} />
      <HighlightsCarousel kind="beauty" banners={banners?.beauty?.data} />
      <HighlightsCarousel kind="dental" banners={banners?.dental?.data} />
      {takeOver?.attributes && <TakeOverCarousel section={takeOver} />}
      <SelectedBrands brands={screen.brands?.data ?? []} />
    </ProgressiveSections>
  );
};
