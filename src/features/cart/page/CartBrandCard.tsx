import { StyleSheet, View } from 'react-native';
import type { CartBrandSchema } from '@/api/cart/schemas';
import { whiteCard } from '@/elements/softShadow';
import { CartCheckbox } from './CartCheckbox';
import type { CartDialog } from './CartDialog';
import { CartLine } from './CartLine';
import type { CartEdits } from './useCartEdits';

type Props = {
  brand: CartBrandSchema;
  isTemporary: boolean;
  isPending: boolean;
  edits: CartEdits;
  onShow: (dialog: CartDialog) => void;
};

/** One brand's packages in the cart. */
export const CartBrandCard = ({ brand: { id, name, packages = [] }, isTemporary, isPending, edits, onShow }: Props) => {
  const isWhole = packages.every(({ attributes }) => attributes.selected);
  return (
    <View style={styles.card}>
      {!isTemporary && packages.some(({ attributes }) => attributes.visible) && (
        <CartCheckbox
          isOn={isWhole}
          disabled={isPending}
          label={name}
          isLabelShown
          onPress={() => edits.tickBrand(id, !isWhole)}
        />
      )}
      <View style={styles.lines}>
        {packages.map((line) => {
          const packageId = Number(line.id);
          const { selected_location, selected_package_addon_ids } = line.attributes;
          return (
            <CartLine
              key={line.id}
              line={line}
              isTemporary={isTemporary}
              isPending={isPending}
              edits={edits}
              onPressBranch={() => onShow({ step: 'branch', packageId, branchId: selected_location?.id })}
              onPressAddons={() => onShow({ step: 'addons', packageId, selection: selected_package_addon_ids ?? {} })}
            />
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { gap: 28 },
  card: { gap: 20, marginTop: 8, marginHorizontal: 12, padding: 14, ...whiteCard },
});
