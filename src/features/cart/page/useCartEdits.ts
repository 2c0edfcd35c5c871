import { deletePackage, putPackage, tickBrand } from '@/api/cart/editCart';
import { addOneMore, takeOneOut } from '@/catalogue/cart/addPackage';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';

/** The edits of a cart, one at a time: a double tap on "minus" must not remove the last package without asking. */
export const useCartEdits = (id: string) => {
  const { run, isBusy } = useOneAtATime();
  return {
    isPending: isBusy,
    tickBrand: (brand: string, selected: boolean) =>
      run(() => tickBrand(id, brand, selected).then(haptics.selectionChange)),
    tickPackage: (package_id: string, selected: boolean) =>
      run(() =>
        selected
          ? putPackage({ id, package_id }, { selected }).then(haptics.selectionChange)
          : deletePackage({ id, package_id }, { selected }).then(haptics.destructive),
      ),
    increase: (package_id: string) => run(() => addOneMore({ id, package_id }), 'repeatable'),
    decrease: (package_id: string) => run(() => takeOneOut({ id, package_id }), 'repeatable'),
  };
};

export type CartEdits = ReturnType<typeof useCartEdits>;
