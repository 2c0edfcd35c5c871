import { useDeletePackageCart } from '@/api/cart/useDeletePackageCart';
import { useUpdateBrandCart } from '@/api/cart/useUpdateBrandCart';
import { useUpdatePackageCart } from '@/api/cart/useUpdatePackageCart';
import { askerOf } from '@/api/session/asker';
import { getUserLocation } from '@/api/session/geolocation';
import { logAddToCartEvent } from '@/app/events/cartEvents';
import { reportAdded } from '@/catalogue/cart/addPackage';
import { haptics } from '@/elements/haptics';

/** What the lines of a cart do. A failure is felt and changes nothing. */
export const useCartEdits = (cartId: string) => {
  const { mutateAsync: updateBrand, isPending: isBrandPending } = useUpdateBrandCart();
  const { mutateAsync: put, isPending: isPutPending } = useUpdatePackageCart();
  const { mutateAsync: remove, isPending: isRemovePending } = useDeletePackageCart();

  const queries = () => ({ ...askerOf(), user_location: getUserLocation() });
  const line = (package_id: string) => ({ params: { id: cartId, package_id }, queries: queries() });
  const ticked = (package_id: string, selected: boolean) => {
    const { params, queries } = line(package_id);
    return { params, queries: { ...queries, selected } };
  };

  return {
    isPending: isBrandPending || isPutPending || isRemovePending,

    tickBrand: (brand_id: string, selected: boolean) =>
      updateBrand({ params: { id: cartId, brand_id }, queries: { ...queries(), selected } }).then(
        haptics.selectionChange,
        haptics.error,
      ),

    tickPackage: (id: string, selected: boolean) =>
      selected
        ? put(ticked(id, true)).then(haptics.selectionChange, haptics.error)
        : remove(ticked(id, false)).then(haptics.destructive, haptics.error),

    increase: (id: string) =>
      put(line(id)).then((cart) => {
        haptics.success();
        reportAdded(cart, id);
      }, haptics.error),

    decrease: (id: string) =>
      remove(line(id)).then((cart) => {
        haptics.destructive();
        logAddToCartEvent({ response: cart, item_id: id, event: 'remove_from_cart' });
      }, haptics.error),
  };
};

export type CartEdits = ReturnType<typeof useCartEdits>;
