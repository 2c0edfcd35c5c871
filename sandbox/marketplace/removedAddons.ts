import { packagePicture } from './cards/packageCards';
import { requireCart } from './cart';
import type { Handlers } from './handlers';
import { requirePackage } from './product/requirePackage';

/** Chosen add-ons that are no longer offered. */
export const removedAddonHandlers: Handlers = {
  getRemovedProductOptions: (call) => {
    const { world, view, params } = call;
    const cart = requireCart(call, params.cart_url);
    return {
      data: cart.lostAddons.map(({ packageId, addons }) => {
        const pkg = requirePackage(world, packageId);
        const line = cart.lines.find((one) => one.packageId === packageId);
        const kept = pkg.addonGroups.map((group) => [
          String(group.id),
          group.addons.map(({ id }) => id).filter((id) => line?.addonIds.includes(id)),
        ]);
        return {
          id: String(packageId),
          type: 'removed_package_addon',
          attributes: {
            title: view.text(pkg.name),
            image: packagePicture(view, pkg) ?? view.picture(`logo/${pkg.brandId}`),
            removed_package_addon_names: addons.map(({ name }) => view.text(name)),
            selected_package_addon_ids: Object.fromEntries(kept),
            reselect_required: line !== undefined,
          },
        };
      }),
    };
  },

  deleteRemovedProductOptions: (call) => {
    const cart = requireCart(call, call.params.cart_url);
    cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== call.params.package_id);
    return { success: true };
  },
};
