import { useDeletePackageCart } from '@/api/cart/useDeletePackageCart';
import { useUpdateBrandCart } from '@/api/cart/useUpdateBrandCart';
import { useUpdatePackageCart } from '@/api/cart/useUpdatePackageCart';
import { askerOf } from '@/api/session/asker';
import { getUserLocation } from '@/api/session/geolocation';
import { reportAdded } from '@/catalogue/cart/addPackage';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { logAddToCartEvent } from '@/events/cartEvents';

/** What the lines of a cart do, one thing at a time: a double tap on "minus" must not take out the last one unasked. */
export const useCartEdits = (cartId: string) => {
  const { mutateAsync: updateBrand } = useUpdateBrandCart();
  const { mutateAsync: put } = useUpdatePackageCart();
  const { mutateAsync: remove } = useDeletePackageCart();

  const { run, isBusy } = useOneAtATime();

  const queries = () => ({ ...askerOf(), user_location: getUserLocation() });
  const line = (package_id: string) => ({ params: { id: cartId, package_id }, queries: queries() });
  const ticked = (package_id: string, selected: boolean) => {
    const { params, queries } = line(package_id);
    return { params, queries: { ...queries, selected } };
  };

  return {
    isPending: isBusy,

    tickBrand: (brand_id: string, selected: boolean) =>
      run(() =>
        updateBrand({ params: { id: cartId, brand_id }, queries: { ...queries(), selected } }).then(
          haptics.selectionChange,
        ),
      ),

    tickPackage: (id: string, selected: boolean) =>
      run(() =>
        selected
          ? put(ticked(id, true)).then(haptics.selectionChange)
          : remove(ticked(id, false)).then(haptics.destructive),
      ),

    increase: (id: string) =>
      run(async () => {
        const cart = await put(line(id));
        haptics.success();
        reportAdded(cart, id);
      }, 'repeatable'),

    decrease: (id: string) =>
      run(async () => {
        const cart = await remove(line(id));
        haptics.destructive();
        logAddToCartEvent({ response: cart, item_id: id, event: 'remove_from_cart' });
      }, 'repeatable'),
  };
};

export type CartEdits = ReturnType<typeof useCartEdits>;
