import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { CartQuantityResponse, CartResponse, DeleteCartResponse, SelectedPackageAddonIds } from './schemas';

/** A cart's slug. */
const id = z.string();
const package_id = z.string();
/** Identifies a guest as the cart's owner. Members are known by their token. */
const device_id = z.string().optional();
/** "latitude,longitude". */
const user_location = z.string().optional();
/** Ticks or unticks for payment. */
const selected = z.boolean().optional();

const answersCart = { response: CartResponse, errors: ApiErrorBody };

const line = { params: { id, package_id }, queries: { device_id, user_location, selected }, ...answersCart };

export const cartEndpoints = {
  getCart: {
    params: { id },
    queries: { device_id, user_location },
    ...answersCart,
  },
  createCart: {
    body: z
      .object({
        device_id,
        package_ids: z.array(z.number()).optional(),
        selected_packages_ids: z.array(z.number()).optional(),
        single: z.boolean().optional(),
      })
      .optional(),
    ...answersCart,
  },
  updateCart: {
    description: "Merges a guest's cart into the member's, which gets a new slug.",
    queries: { user_location },
    body: z.object({ device_id, cart_url: id }),
    ...answersCart,
  },
  deleteCart: {
    params: { id },
    body: z.object({ device_id }).optional(),
    response: DeleteCartResponse,
    errors: ApiErrorBody,
  },
  updatePackageCart: { description: 'Without `selected` adds one unit, otherwise selects the line.', ...line },
  deletePackageCart: { description: 'Without `selected` removes one unit, otherwise deselects the line.', ...line },
  updateBrandCart: {
    description: "Selects or deselects all of a brand's lines.",
    params: { id, brand_id: z.string() },
    queries: { device_id, user_location, selected },
    ...answersCart,
  },
  getCurrentCart: {
    description: "The member's cart, if there is one yet.",
    ...answersCart,
  },
  updatePackageOptionsOrBranchCart: {
    description: "Sets a line's add-ons and the package's new price, or its branch.",
    params: { id, package_id },
    queries: { device_id, location_id: z.number().optional(), total_price: z.number().optional() },
    body: z.object({ selected_package_addon_ids: SelectedPackageAddonIds.optional() }).optional(),
    ...answersCart,
  },
  getCartQuantity: {
    params: { url: id },
    queries: { device_id },
    response: CartQuantityResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
