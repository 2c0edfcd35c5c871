import { useQuery } from '@tanstack/react-query';
import { createStore } from '../createStore';
import { storedSession } from './storedSession';

/** The slug of the user's current cart, if there is one. */
type CartSessionState = { id?: string };

const stored = storedSession('cart_session');
const store = createStore<CartSessionState>({ key: 'cart_session', empty: {}, restore: stored.read });

export const useCartSession = () => useQuery(store.query);
export const readCartSession = store.read;
export const getCartSession = store.get;
export const resetCartSessionState = store.reset;
export const clearCartSessionStorage = stored.remove;

/** Sets the current cart, or none with `{ id: undefined }`, and stores it for the app's next start. */
export const updateCartSession = async (session: CartSessionState) => {
  await stored.write(session);
  store.set(session);
  return session;
};
