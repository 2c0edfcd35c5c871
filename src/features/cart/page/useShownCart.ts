import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ensureOwnCart } from '@/api/cart/ensureOwnCart';
import { isCartGone } from '@/api/cart/isCartGone';
import { useCart } from '@/api/cart/useCart';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { invalidateOrders } from '@/api/orders/useOrder';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useWatchForPayment } from '@/catalogue/payment/useWatchForPayment';
import { reportError } from '@/platform/errorReports/reportError';
import { cartViewOf } from './cartViewOf';
import { useCartRequester } from './useCartRequester';

const findNext = async () => {
  // It may be gone because it was paid after all.
  await invalidateOrders();
  await ensureOwnCart();
  return getCartSession().id;
};

/**
 * The cart of a page, the person's own where a link names none: what is in it, whose it is by now, and what came of its payment.
 */
export const useShownCart = (named: string | undefined, onReplaced: (id: string | undefined) => unknown) => {
  const { queries, isKnown, isMember } = useCartRequester();
  const { data: own } = useCartSession();
  const id = named ?? own?.id ?? '';
  const query = useCart(id, queries, isKnown && id !== '');
  const { data, error, dataUpdatedAt, refetch } = query;
  const { paid, failed } = usePayment({ purpose: { cart: id }, readAt: dataUpdatedAt });
  const isOrdered = useOwnPayments().some(({ purpose, state }) => purpose.cart === id && state === 'open');
  const cart = data?.data.attributes;
  /** How the search for the member's own cart has ended. */
  const [search, setSearch] = useState<'none' | 'lost'>();
  const hasNone = search === 'none';
  const seen = { id, ownId: own?.id, isMember, hasNone, error, brands: cart?.brands.length, isOrdered, paid };
  const view = isKnown && own ? cartViewOf(seen) : 'cart';

  // It may be hidden because another phone has paid it.
  useWatchForPayment({ cart: id }, isOrdered && isCartGone(error));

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
  // Before it is drawn: how the last search has ended is no news.
  useLayoutEffect(() => {
    if (view === 'replaced') begin();
  }, [view]);

  return { id, query, cart, view: search && view === 'replaced' ? 'lost' : view, failed, settle };
};
