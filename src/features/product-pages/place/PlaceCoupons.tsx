import type { ComponentProps } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { CouponBlock } from '@/catalogue/coupons/CouponBlock';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { useNavigateToOfflinePayment } from '@/entries/useNavigateToOfflinePayment';

type Place = { brand_id: number } | { location_id: number };

type Props = Pick<ComponentProps<typeof CouponBlock>, 'kind' | 'coupons' | 'partner' | 'style'> & { place: Place };

/** On a branch's own page the user doesn't have to choose the branch again. */
const billAt = (place: Place) =>
  'brand_id' in place
    ? { brand_id: String(place.brand_id) }
    : { branch_id: String(place.location_id), skipBranchSelection: true };

/** The coupons of a brand or a branch. Those for the clinic have a button to pay there. */
export const PlaceCoupons = ({ kind, place, ...block }: Props) => {
  const { i18n } = useI18n();
  const { openCoupons } = useNavigateToCoupons({ sort: kind, ...place });
  const bill = useNavigateToOfflinePayment(billAt(place));
  const isOnline = kind === 'online';
  return (
    <CouponBlock
      {...block}
      kind={kind}
      title={i18n.t(isOnline ? 'texts.online_coupons' : 'texts.offline_payment_via_tavoro')}
      onPress={openCoupons}
      mainButton={isOnline ? undefined : { text: i18n.t('buttons.pay_with_discount'), onPress: bill.onPress }}
    />
  );
};
