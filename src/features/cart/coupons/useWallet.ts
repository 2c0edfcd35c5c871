import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import { addByPromoCode, changeCoupon } from '@/api/coupons/changeCoupon';
import { type CouponContext, useCoupons } from '@/api/coupons/useCoupons';
import { billKey, updateBill } from '@/api/walkIn/bill';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import type { Coupon } from './CouponInfo';

/**
 * The coupons of a place, and what can be done with them, one thing at a time. `onUse` hears when one was put on the cart
 * or taken off it: the list now begins with others.
 */
export const useWallet = (place: CouponContext, onUse?: () => void) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const [addedCouponId, setAddedCouponId] = useState<string>();
  const { run: runOne, isBusy } = useOneAtATime();
  const coupons = useCoupons(place, addedCouponId);

  const say = (text: string) =>
    visit.runWhenInFront(() => {
      toast.hideAll();
      toast.show(text);
    });

  const run = (act: () => Promise<unknown>) =>
    runOne(() =>
      act().catch((error) => {
        haptics.error();
        reportError(error);
        if (!isAlreadyExplained(error)) say(getErrorDescription(error) ?? i18n.t('texts.error_occurred'));
      }),
    );

  /** The bill is reckoned anew when it hears of its branch. */
  const recalculateBill = async () => {
    if (place.kind !== 'bill' || !place.payment_id) return;
    const { payment_id: id, location_id } = place;
    await updateBill({ params: { id }, queries: { location_id } }).catch(reportError);
  };

  /** Goes on when the wallet is closed: the cart or the till waits for it. */
  const { mutateAsync: changeOne } = useMutation({
    mutationKey:
      place.kind === 'cart' ? ['cart', place.cart_id] : billKey(place.kind === 'bill' ? place.payment_id : undefined),
    mutationFn: ({ id, attributes: { name, status } }: Coupon) =>
      changeCoupon(place, { id: Number(id), name, status }).finally(recalculateBill),
  });

  const change = async (coupon: Coupon) => {
    const { status } = coupon.attributes;
    const isDone = await changeOne(coupon);
    if (isDone) haptics.success();
    await coupons.refetch();
    if (!isDone || place.kind !== 'cart' || status === 'collect') return;
    onUse?.();
    if (status === 'applied') say(i18n.t('texts.removed_the_code'));
  };

  /** `onEnd` hears of the coupon that was worked on, not of one that was pressed meanwhile. */
  const apply = (coupon: Coupon, onEnd?: () => void) => run(() => change(coupon).finally(onEnd));

  const search = (code: string) => {
    Keyboard.dismiss();
    if (!code) return;
    run(async () => {
      const { isDone, id } = await addByPromoCode(code);
      if (!isDone) return;
      if (id === undefined) {
        haptics.warning();
        say(i18n.t('texts.coupon_has_already_been_added_to_the_list'));
        // Perhaps by this very search, whose first answer was lost.
        await coupons.refetch();
      } else {
        haptics.success();
        say(i18n.t('texts.coupon_added_successfully'));
        setAddedCouponId(String(id));
      }
    });
  };

  return { coupons, addedCouponId, isPending: isBusy || coupons.isFetching, apply, search };
};
