import { useEffect, useEffectEvent, useState } from 'react';
import { isCartGone } from '@/api/cart/isCartGone';
import { settleCart } from '@/api/cart/settleCart';
import { useCart } from '@/api/cart/useCart';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { readOrdersAgain } from '@/api/orders/useOrder';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { usePaidElsewhere } from '@/catalogue/payment/usePaidElsewhere';
import { usePayment } from '@/catalogue/payment/usePayment';
import { reportError } from '@/platform/errorReports/reportError';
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
  /** How the search for the member's own cart has ended. */
  const [search, setSearch] = useState<'none' | 'lost'>();
  const hasNone = search === 'none';
  const view = viewOf({ id, ownId: own?.id, isMember, hasNone, error, brands: cart?.brands.length, isOrdered, paid });

  // It may be hidden because another phone has paid it.
  usePaidElsewhere({ cart: id }, isOrdered && isCartGone(error));

  const settle = async () => {
    setSearch(undefined);
    const find = async () => {
      const next = await findNext();
      await (next === id ? refetch() : onReplaced(next));
      return next ? 'lost' : 'none';
    };
    setSearch((await find().catch(reportError)) ?? 'lost');
  };
  const begin = useEffectEvent(settle);
  useEffect(() => {
    if (view === 'replaced') begin();
  }, [view]);

  const retry = () => (view === 'replaced' ? settle() : refetch());

  return { query, cart, view: search && view === 'replaced' ? 'lost' : view, failed, retry };
};
