import { useEffect, useEffectEvent, useState } from 'react';
import { isCartGone } from '@/api/cart/isCartGone';
import { settleCart } from '@/api/cart/settleCart';
import { useCart } from '@/api/cart/useCart';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { readOrdersAgain } from '@/api/orders/useOrder';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { usePayment } from '@/catalogue/payment/usePayment';
import { reportError } from '@/platform/errorReports/reportError';
import { useLeaveForPaidCart } from '../payment/useLeaveForPaidCart';
import { useCartReader } from './useCartReader';
import { viewOf } from './viewOf';

const findNext = async () => {
  // It may be gone because it was paid after all.
  await readOrdersAgain();
  await settleCart();
  return getCartSession().id;
};

/** The cart of a page: what is in it, whose it is by now, and what came of its payment. */
export const useShownCart = (id: string, onReplaced: (id: string | undefined) => unknown) => {
  const { queries, isKnown, isMember } = useCartReader();
  const query = useCart(id, queries, isKnown && id !== '');
  const { data, error, dataUpdatedAt, refetch } = query;
  const { data: own } = useCartSession();
  const { paid, failed } = usePayment({ purpose: { cart: id }, readAt: dataUpdatedAt });
  const isOrdered = useOwnPayments().some(({ purpose, state }) => purpose.cart === id && state === 'open');
  const cart = data?.data.attributes;
  const view = viewOf({ id, ownId: own?.id, isMember, error, brands: cart?.brands.length, isOrdered, paid });

  // It may be hidden because another phone has paid it.
  useLeaveForPaidCart(id, { state: isOrdered && isCartGone(error) ? 'open' : undefined });

  /** The cart that takes its place couldn't be had. */
  const [isLost, setLost] = useState(false);
  const settle = async () => {
    setLost(false);
    await findNext().then((next) => (next === id ? refetch() : onReplaced(next)), reportError);
    setLost(true);
  };
  const begin = useEffectEvent(settle);
  useEffect(() => {
    if (view === 'replaced') begin();
  }, [view]);

  const retry = () => (view === 'replaced' ? settle() : refetch());

  return { query, cart, view: isLost && view === 'replaced' ? 'lost' : view, failed, settle, retry };
};
