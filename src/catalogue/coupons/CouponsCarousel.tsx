import type { CompactCouponItemSchema } from '@/api/coupons/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { ScrollView } from '@/elements/ScrollView';
import { CompactCouponCard } from './CompactCouponCard';
import type { PartnerColors } from './PartnerColors';

const SIDE = 16;
const GAP = 8;

/** Up to three coupons share the width. With more, part of the fourth is visible, to show that the row scrolls. */
const widthOf = (count: number) =>
  count > 3 ? DEVICE_WIDTH / 3 - 24 : (DEVICE_WIDTH - 2 * SIDE - (count - 1) * GAP) / count;

type Props = { data: CompactCouponItemSchema[]; partner?: PartnerColors };

export const CouponsCarousel = ({ data, partner }: Props) => (
  <ScrollView
    horizontal
    scrollEnabled={data.length > 3}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ gap: GAP, paddingHorizontal: SIDE }}
  >
    {data.map((coupon) => (
      <CompactCouponCard key={coupon.id} coupon={coupon} width={widthOf(data.length)} partner={partner} />
    ))}
  </ScrollView>
);
