import { useEffect, useEffectEvent, useRef } from 'react';
import { type OrderState, orderStateOf } from '@/api/orders/orderState';
import { announceFailedPayment, markGatewayLeft, useOwnPayments } from '@/api/orders/ownPayments';
import type { OrderResponse } from '@/api/orders/schemas';
import { useOrder } from '@/api/orders/useOrder';
import { useProfile } from '@/api/users/useProfile';
import { haptics } from '@/elements/haptics';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import { usePayment } from './usePayment';
import { useWatchForPayment } from './useWatchForPayment';

type Input = {
  /** The slug of the order to pay. */
  id: string;
  /** The user is back from the gateway, whose page can't be used any more. */
  hasReturned: boolean;
  /** Called once, when the payment has succeeded or failed. */
  onSettled: (state: Exclude<OrderState, 'open'>, order: OrderResponse, slug: string) => void;
};

/** Follows an order until it is paid or has failed, or another order has paid the same debt. */
export const useOrderPayment = ({ id, hasReturned, onSettled }: Input) => {
  const isSettled = useRef(false);
  const wasOpen = useRef(false);
  const isInFront = useIsInFront();
  const profile = useProfile();
  const own = useOwnPayments().find(({ slug }) => slug === id);
  const { paid } = usePayment({ purpose: own?.purpose ?? {}, readAt: own?.since ?? 0 });
  const slug = (own?.state !== 'paid' && paid?.slug) || id;
  const order = useOrder(slug, { enabled: slug !== '' && profile.isFetched && isInFront });
  const state = orderStateOf(order.data?.data.attributes.status);
  useWatchForPayment(own?.purpose ?? {}, state === 'open');

  const settle = useEffectEvent((response: OrderResponse) => {
    if (state === 'open') wasOpen.current = true;
    if (isSettled.current || !state || state === 'open') return;
    isSettled.current = true;
    if (state === 'paid') haptics.success();
    else {
      haptics.error();
      // Unless a page that covered this one has told the user already.
      if (!wasOpen.current || !own?.isTold) announceFailedPayment(slug).catch(reportError);
    }
    onSettled(state, response, slug);
  });
  useEffect(() => {
    // The last response may arrive while another page covers this one: then it is handled on return.
    if (order.data && !order.isPlaceholderData && isInFront) settle(order.data);
  }, [order.data, order.isPlaceholderData, isInFront]);

  useEffect(() => {
    if (hasReturned) markGatewayLeft(id).catch(reportError);
  }, [id, hasReturned]);

  return {
    profile,
    order,
    state,
    isWaiting: slug !== id || state === 'paid' || (state === 'open' && hasReturned),
    retry: () => {
      if (!profile.data) profile.refetch();
      if (!order.data) order.refetch();
    },
  };
};

export type OrderPayment = ReturnType<typeof useOrderPayment>;
