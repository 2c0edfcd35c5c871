import type { Answers } from './answers';
import { packagePicture } from './cards/packageCards';
import { requireCart } from './cart';
import { requirePackage } from './product/requirePackage';

/** Chosen add-ons that are no longer offered. */
export const removedAddonAnswers: Answers = {
  getRemovedProductOptions: (asked) => {
    const { world, view, params } = asked;
    const cart = requireCart(asked, params.cart_url);
    return {
      data: cart.lostAddons.map(({ packageId, addons }) => {
        const sold = requirePackage(world, packageId);
        const line = cart.lines.find((one) => one.packageId === packageId);
        const kept = sold.addonGroups.map((group) => [
          String(group.id),
          group.addons.map(({ id }) => id).filter((id) => line?.addonIds.includes(id)),
        ]);
        return {
          id: String(packageId),
          type: 'removed_package_addon',
          attributes: {
            title: view.text(sold.name),
            image: packagePicture(view, sold) ?? view.picture(`logo/${sold.brandId}`),
            removed_package_addon_names: addons.map(({ name }) => view.text(name)),
            selected_package_addon_ids: Object.fromEntries(kept),
            reselect_required: line !== undefined,
          },
        };
      }),
    };
  },

  deleteRemovedProductOptions: (asked) => {
    const cart = requireCart(asked, asked.params.cart_url);
    cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== asked.params.package_id);
    return { success: true };
  },
};
