import { apiClient } from '../client/apiClient';
import { getUserLocation } from '../session/geolocation';
import { guestParams } from '../session/guestParams';
import { cartEditRecovery, isCompleteCart } from './cartEditRecovery';
import { cartKey } from './cartKey';
import type { CartResponse } from './schemas';
import { invalidateCart, storeEditedCart } from './storeEditedCart';

type CartQueries = ReturnType<typeof guestParams> & { user_location?: string };

/** Sends an edit and updates the cached cart. Queries that depend on the cart are refetched even if the edit failed. */
const edit = async (id: string, send: (cartQueries: CartQueries) => Promise<CartResponse>) => {
  const cartQueries = { ...guestParams(), user_location: getUserLocation() };
  try {
    const cart = await send(cartQueries);
    storeEditedCart(cartKey(id, cartQueries), cart);
    return cart;
  } catch (error) {
    invalidateCart();
    throw error;
  }
};

/** A cart's slug and the id of a package in it. */
export type CartLineIds = { id: string; package_id: string };

/** Adds one unit of a package, or ticks its line. Pass the cart as `before` if no page shows it. */
export const putPackage = (line: CartLineIds, { selected, before }: { selected?: true; before?: CartResponse } = {}) =>
  edit(line.id, (cartQueries) =>
    apiClient.put('/api/v3/carts/:id/packages/:package_id', undefined, {
      params: line,
      queries: { ...cartQueries, selected },
      ...cartEditRecovery(line, before),
    }),
  );

/** Removes one unit of a package, or unticks its line. */
export const deletePackage = (line: CartLineIds, { selected }: { selected?: false } = {}) =>
  edit(line.id, (cartQueries) =>
    apiClient.delete('/api/v3/carts/:id/packages/:package_id', undefined, {
      params: line,
      queries: { ...cartQueries, selected },
      ...cartEditRecovery(line),
    }),
  );

/** Ticks or unticks all lines of a brand. */
export const tickBrand = (id: string, brand_id: string, selected: boolean) =>
  edit(id, (cartQueries) => {
    const request = { params: { id, brand_id }, queries: { ...cartQueries, selected }, isComplete: isCompleteCart };
    return apiClient.put('/api/v3/carts/:id/brands/:brand_id', undefined, request);
  });
