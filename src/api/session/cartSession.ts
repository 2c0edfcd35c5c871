import { useQuery } from '@tanstack/react-query';
import { createStore } from '../createStore';
import { storedSession } from './storedSession';

/** The cart that the app works on: its slug, if there is one. */
type CartSessionState = { id?: string };

const stored = storedSession('cart_session');
const store = createStore<CartSessionState>({ key: 'cart_session', empty: {}, restore: stored.read });

export const useCartSession = () => useQuery(store.query);
export const readCartSession = store.read;
export const getCartSession = store.get;
export const resetCartSessionState = store.reset;
export const clearCartSessionStorage = stored.remove;

/** Takes up another cart, or with `{ id: undefined }` none, for this run of the app and the next. */
export const updateCartSession = async (session: CartSessionState) => {
  await stored.write(session);
  store.set(session);
  return session;
};
