import { useEffect, useEffectEvent } from 'react';
import { orderStateOf } from '@/api/orders/orderState';
import type { Purpose } from '@/api/orders/payments';
import { returnTo } from '@/base/routes/moves';
import type { OrderPayment } from '@/catalogue/payment/useOrderPayment';
import { remainderOf } from '@/catalogue/remainderOf';
import { useOrderItem } from '@/catalogue/useOrderItem';
import { useIsInFront, useVisit } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';

/** Whoever has paid a step on another phone doesn't pay it here again: the page of what was bought says that it is paid. */
export const useLeaveForPaidStep = ({ itemSlug: id = '', step }: Purpose, { state, order }: OrderPayment) => {
  const visit = useVisit();
  const isOpen = useIsInFront() && state === 'open' && step !== undefined;
  const { data } = useOrderItem(id, isOpen && id !== '');
  const journey = data?.data.attributes.complex_journey;
  const isDone = journey?.steps?.some((one) => Number(one.id) === step && one.attributes.status === 'completed');
  const isOver = isOpen && journey !== undefined && (isDone || (journey.skipped_steps && !remainderOf(journey)));

  const leave = useEffectEvent(async () => {
    // It may be this very order that was paid.
    const { data: answer } = await order.refetch();
    if (orderStateOf(answer?.data.attributes.status) !== 'open') return;
    visit.goOn(() => returnTo('order', { screen: 'details', params: { id } }));
  });
  useEffect(() => {
    if (isOver) leave().catch(reportError);
  }, [isOver]);
};
