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
 * The coupons for a cart, for a bill or in the whole wallet, and the actions on them, one at a time. `onUse` is
 * called after a coupon was applied to the cart or removed from it, which changes the order of the list.
 */
export const useWallet = (context: CouponContext, onUse?: () => void) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const [addedCouponId, setAddedCouponId] = useState<string>();
  const { run: runOne, isBusy } = useOneAtATime();
  const coupons = useCoupons(context, addedCouponId);

  const showToast = (text: string) =>
    visit.runWhenInFront(() => {
      toast.hideAll();
      toast.show(text);
    });

  const run = (act: () => Promise<unknown>) =>
    runOne(() =>
      act().catch((error) => {
        haptics.error();
        reportError(error);
        if (!isAlreadyExplained(error)) showToast(getErrorDescription(error) ?? i18n.t('texts.error_occurred'));
      }),
    );

  /** The marketplace recalculates a bill only when it is sent the branch again. */
  const recalculateBill = async () => {
    if (context.kind !== 'bill' || !context.payment_id) return;
    const { payment_id: id, location_id } = context;
    await updateBill({ params: { id }, queries: { location_id } }).catch(reportError);
  };

  /** A mutation, so that the cart or the payment form can wait for it even after the wallet was closed. */
  const { mutateAsync: changeOne } = useMutation({
    mutationKey:
      context.kind === 'cart'
        ? ['cart', context.cart_id]
        : billKey(context.kind === 'bill' ? context.payment_id : undefined),
    mutationFn: ({ id, attributes: { name, status } }: Coupon) =>
      changeCoupon(context, { id: Number(id), name, status }).finally(recalculateBill),
  });

  const change = async (coupon: Coupon) => {
    const { status } = coupon.attributes;
    const isDone = await changeOne(coupon);
    if (isDone) haptics.success();
    await coupons.refetch();
    if (!isDone || context.kind !== 'cart' || status === 'collect') return;
    onUse?.();
    if (status === 'applied') showToast(i18n.t('texts.removed_the_code'));
  };

  /**
   * Claims, applies or removes the coupon, depending on its status. `onEnd` runs after that, but not for a press that is
   * ignored during another change.
   */
  const press = (coupon: Coupon, onEnd?: () => void) => run(() => change(coupon).finally(onEnd));

  const search = (code: string) => {
    Keyboard.dismiss();
    if (!code) return;
    run(async () => {
      const { isDone, id } = await addByPromoCode(code);
      if (!isDone) return;
      if (id === undefined) {
        haptics.warning();
        showToast(i18n.t('texts.coupon_has_already_been_added_to_the_list'));
        // It may have been added by this very search, if the answer to the first request was lost.
        await coupons.refetch();
      } else {
        haptics.success();
        showToast(i18n.t('texts.coupon_added_successfully'));
        setAddedCouponId(String(id));
      }
    });
  };

  return { coupons, addedCouponId, isPending: isBusy || coupons.isFetching, press, search };
};
