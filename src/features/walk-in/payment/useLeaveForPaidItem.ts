import { useEffect, useEffectEvent, useState } from 'react';
import { orderStateOf } from '@/api/orders/orderState';
import type { Purpose } from '@/api/orders/payments';
import type { OrderItemResponse } from '@/api/orders/schemas';
import { returnTo } from '@/base/routes/moves';
import type { OrderPayment } from '@/catalogue/payment/useOrderPayment';
import { useOrderItem } from '@/catalogue/useOrderItem';
import { useIsInFront, useVisit } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';

/** Whoever skips steps pays them with the last one. Without a step it is about what is left after a deposit. */
const isPaid = ({ data: { attributes } }: OrderItemResponse, step: number | undefined) => {
  if (step === undefined) return attributes.c2qx_payment_info?.should_pay === false;
  const { steps = [], skipped_steps } = attributes.complex_journey ?? {};
  const paid = steps.filter(({ attributes: { payment, status } }) => payment && status === 'completed');
  return paid.some((one) => Number(one.id) === step || (skipped_steps && one === steps.at(-1)));
};

/** Whoever has paid for something bought on another phone doesn't pay here again: its own page says that it is paid. */
export const useLeaveForPaidItem = ({ itemSlug: id = '', step }: Purpose, { state, order }: OrderPayment) => {
  const visit = useVisit();
  const isOpen = useIsInFront() && state === 'open';
  const { data: item, isFetchedAfterMount } = useOrderItem(id, isOpen && id !== '');
  const isSettled = item !== undefined && isPaid(item, step);
  // Once the rest of a deposit is ordered, the marketplace may not ask for it any more: that it was paid only a change says.
  const [wasOwed, setOwed] = useState(false);
  if (isFetchedAfterMount && item && !isSettled && !wasOwed) setOwed(true);
  const isOver = isOpen && isSettled && (step !== undefined || wasOwed);

  const leave = useEffectEvent(async () => {
    // It may be this very order that was paid.
    const { data } = await order.refetch();
    if (orderStateOf(data?.data.attributes.status) !== 'open') return;
    visit.goOn(() => returnTo('order', { screen: 'details', params: { id } }));
  });
  useEffect(() => {
    if (isOver) leave().catch(reportError);
  }, [isOver]);
};
