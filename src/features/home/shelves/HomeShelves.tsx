import type { AppHomeScreenSchema } from '@/api/home/schemas';
import { Sections } from '@/elements/Sections';
import { FlashDeals } from './FlashDeals';
import { Highlights } from './Highlights';
import { SelectedBrands } from './SelectedBrands';
import { TakeOver } from './TakeOver';

/** What people find on the home when they scroll, in this order, until the feed begins. */
export const HomeShelves = ({ screen }: { screen: AppHomeScreenSchema }) => {
  const campaign = screen.discount_campaign?.data;
  const banners = screen.mobile_widgets_banners;
  const takeOver = screen.takeover_section?.data;
  return (
    <Sections first={1} areDispensable>
      {campaign?.attributes?.packages?.data?.length ? <FlashDeals campaign={campaign} /> : null}
      <Highlights kind="health" banners={banners?.health?.data} />
      <Highlights kind="beauty" banners={banners?.beauty?.data} />
      <Highlights kind="dental" banners={banners?.dental?.data} />
      {takeOver?.attributes && <TakeOver section={takeOver} />}
      <SelectedBrands brands={screen.brands?.data ?? []} />
    </Sections>
  );
};
