import { apiClient } from '../client/apiClient';
import { askerOf } from '../session/asker';
import { getUserLocation } from '../session/geolocation';
import { cartKey } from './cartKey';
import { isReadable, lookingUp } from './lookingUp';
import { onCartEdited, readCartAgain } from './onCartEdited';
import type { CartResponse } from './schemas';

type Asker = ReturnType<typeof askerOf> & { user_location?: string };

/** What is worked out from the cart is read again, whatever came of the edit. */
const edit = async (id: string, send: (asker: Asker) => Promise<CartResponse>) => {
  const asker = { ...askerOf(), user_location: getUserLocation() };
  try {
    const cart = await send(asker);
    onCartEdited(cartKey(id, asker), cart);
    return cart;
  } catch (error) {
    readCartAgain();
    throw error;
  }
};

/** A package in a cart. */
export type Line = { id: string; package_id: string };

/** Adds one of a package, or ticks its line. `before` is the cart, where no page shows it. */
export const putPackage = (line: Line, { selected, before }: { selected?: true; before?: CartResponse } = {}) =>
  edit(line.id, (asker) =>
    apiClient.put('/api/v3/carts/:id/packages/:package_id', undefined, {
      params: line,
      queries: { ...asker, selected },
      ...lookingUp(line, before),
    }),
  );

/** Takes one of a package out, or unticks its line. */
export const deletePackage = (line: Line, { selected }: { selected?: false } = {}) =>
  edit(line.id, (asker) =>
    apiClient.delete('/api/v3/carts/:id/packages/:package_id', undefined, {
      params: line,
      queries: { ...asker, selected },
      ...lookingUp(line),
    }),
  );

/** Ticks or unticks all lines of a brand. */
export const tickBrand = (id: string, brand_id: string, selected: boolean) =>
  edit(id, (asker) => {
    const request = { params: { id, brand_id }, queries: { ...asker, selected }, isWhole: isReadable };
    return apiClient.put('/api/v3/carts/:id/brands/:brand_id', undefined, request);
  });
