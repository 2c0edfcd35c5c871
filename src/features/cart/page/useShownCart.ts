import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ensureOwnCart } from '@/api/cart/ensureOwnCart';
import { isCartGone } from '@/api/cart/isCartGone';
import { useCart } from '@/api/cart/useCart';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { refetchOrders } from '@/api/orders/useOrder';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useWatchForPayment } from '@/catalogue/payment/useWatchForPayment';
import { reportError } from '@/platform/errorReports/reportError';
import { cartViewOf } from './cartViewOf';
import { useCartRequester } from './useCartRequester';

const findNext = async () => {
  // The cart may be gone because it was paid after all: then the orders have changed.
  await refetchOrders();
  await ensureOwnCart();
  return getCartSession().id;
};

/** The cart of a page, or the user's own if the link names none: its content, whose it is by now, and its payment. */
export const useShownCart = (named: string | undefined, onReplaced: (id: string | undefined) => unknown) => {
  const { queries, isKnown, isMember } = useCartRequester();
  const { data: own } = useCartSession();
  const id = named ?? own?.id ?? '';
  const query = useCart(id, queries, isKnown && id !== '');
  const { data, error, dataUpdatedAt, refetch } = query;
  const { paid, failed } = usePayment({ purpose: { cart: id }, readAt: dataUpdatedAt });
  const isOrdered = useOwnPayments().some(({ purpose, state }) => purpose.cart === id && state === 'open');
  const cart = data?.data.attributes;
  /** How the last search for the member's own cart has ended. */
  const [search, setSearch] = useState<'found' | 'none' | 'failed'>();
  const hasNone = search === 'none';
  const seen = { id, ownId: own?.id, isMember, hasNone, error, brands: cart?.brands.length, isOrdered, paid };
  const view = isKnown && own ? cartViewOf(seen) : 'cart';

  // The marketplace may hide the cart because it was paid on another phone.
  useWatchForPayment({ cart: id }, isOrdered && isCartGone(error));

  const findOwnCart = async () => {
    setSearch(undefined);
    const find = async () => {
      const next = await findNext();
      await (next === id ? refetch() : onReplaced(next));
      return next ? 'found' : 'none';
    };
    setSearch((await find().catch(reportError)) ?? 'failed');
  };
  const begin = useEffectEvent(findOwnCart);
  // A layout effect, so that the result of the last search is never drawn.
  useLayoutEffect(() => {
    if (view === 'searching') begin();
  }, [view]);

  // The cart that was found may still not load.
  const isNotLoaded = search !== undefined && view === 'searching';
  return { id, query, cart, view: isNotLoaded ? 'notLoaded' : view, failed, findOwnCart };
};
