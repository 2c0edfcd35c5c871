/*
 * Lists the add-on groups of a package and gives the details of a single add-on. The list says
 * only whether a description exists, and the app gets its text from getProductOptionInfo. Both
 * handlers start from requirePackage.
 */
import { requireById } from '../ApiError';
import type { Handlers } from '../handlers';
import { requirePackage } from './requirePackage';

export const addonHandlers: Handlers = {
  getProductOptions: ({ params, view, world }) => {
    const pkg = requirePackage(world, params.id);
    // Positions count from 1 in the order of the catalogue. A price that is not set becomes null,
    // while a price of 0 stays 0.
    return {
      data: pkg.addonGroups.map(({ id, title, isRequired, selection, addons }, index) => ({
        id: String(id),
        type: 'package_addon_group',
        attributes: {
          title: view.text(title),
          required: isRequired,
          position: index + 1,
          selection_type: selection,
          options: addons.map((addon) => ({
            id: String(addon.id),
            type: 'package_addon',
            attributes: {
              name: view.text(addon.name),
              description_exists: addon.description !== null,
              price: addon.price ?? null,
              discounted_price: addon.discountedPrice ?? null,
              cash_discounted_price: addon.cashDiscountedPrice ?? null,
              promo_price: addon.promoPrice ?? null,
            },
          })),
        },
      })),
      meta: {
        package_price: pkg.priceWithRebate ?? pkg.price,
        // `null`: the app's form must arrive at the cart's price, which is based on the card price.
        cash_discounted_price: null,
        addon_required: pkg.needsAddon,
      },
    };
  },
  getProductOptionInfo: ({ params, view, world }) => {
    // The groups are flattened because the request names no group. Only this package's add-ons are
    // searched, so the id of another package's add-on is not found.
    const addons = requirePackage(world, params.package_id).addonGroups.flatMap((group) => group.addons);
    const addon = requireById(addons, params.id, 'Add-on');
    return {
      data: {
        id: String(addon.id),
        type: 'package_addon',
        attributes: { name: view.text(addon.name), description: addon.description ? view.text(addon.description) : '' },
      },
    };
  },
};
