import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { CartQuantityResponse, CartResponse, DeleteCartResponse, SelectedPackageAddonIds } from './schemas';

/** A cart's slug. */
const id = z.string();
const package_id = z.string();
/** Names a guest's cart as theirs; a member's token does so by itself. */
const device_id = z.string().optional();
/** "latitude,longitude". */
const user_location = z.string().optional();
/** Ticks or unticks for payment. */
const selected = z.boolean().optional();

export const cartEndpoints = {
  getCart: {
    params: { id },
    queries: { device_id, user_location },
    response: CartResponse,
    errors: ApiErrorBody,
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
    response: CartResponse,
    errors: ApiErrorBody,
  },
  updateCart: {
    description: "Merges a guest's cart into the member's, which gets a new slug.",
    queries: { user_location },
    body: z.object({ device_id, cart_url: id }),
    response: CartResponse,
    errors: ApiErrorBody,
  },
  deleteCart: {
    params: { id },
    body: z.object({ device_id }).optional(),
    response: DeleteCartResponse,
    errors: ApiErrorBody,
  },
  updatePackageCart: {
    description: 'Without `selected` adds one unit, else ticks the line.',
    params: { id, package_id },
    queries: { device_id, user_location, selected },
    response: CartResponse,
    errors: ApiErrorBody,
  },
  deletePackageCart: {
    description: 'Without `selected` takes one unit out, else unticks the line.',
    params: { id, package_id },
    queries: { device_id, user_location, selected },
    response: CartResponse,
    errors: ApiErrorBody,
  },
  updateBrandCart: {
    description: "Ticks or unticks all of a brand's lines.",
    params: { id, brand_id: z.string() },
    queries: { device_id, user_location, selected },
    response: CartResponse,
    errors: ApiErrorBody,
  },
  getCurrentCart: {
    description: "The member's cart, which always exists.",
    response: CartResponse,
    errors: ApiErrorBody,
  },
  updatePackageOptionsOrBranchCart: {
    description: "Sets a line's add-ons, with the package's new price, or its branch.",
    params: { id, package_id },
    queries: { device_id, location_id: z.number().optional(), total_price: z.number().optional() },
    body: z.object({ selected_package_addon_ids: SelectedPackageAddonIds.optional() }).optional(),
    response: CartResponse,
    errors: ApiErrorBody,
  },
  getCartQuantity: {
    params: { url: id },
    queries: { device_id },
    response: CartQuantityResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
