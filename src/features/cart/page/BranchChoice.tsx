import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CartProductsDataSchema } from '@/api/cart/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { PackageBranches } from '@/catalogue/cart/PackageBranches';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

const PackageHeader = ({ line: { attributes } }: { line: CartProductsDataSchema }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.header}>
      <View style={styles.product}>
        <Text text={attributes.name} size="lg" weight="semibold" style={styles.name} />
        <ProductImageCard image={attributes.image} width={58} height={58} radius={0} />
      </View>
      <Text text={i18n.t('texts.available_branches')} weight="medium" />
    </View>
  );
};

type Props = {
  packageId: number;
  /** The branch that the package has now. */
  branchId?: number;
  /** Named above the branches, where several packages follow one another. */
  line?: CartProductsDataSchema;
  confirmText: string;
  isBusy: boolean;
  footerInset: number;
  onConfirm: (branchId: number) => void;
  onRefuse: () => void;
};

/** Where one package of the cart will be used. */
export const BranchChoice = ({
  packageId,
  branchId,
  line,
  confirmText,
  isBusy,
  footerInset,
  onConfirm,
  onRefuse,
}: Props) => {
  const [chosen, setChosen] = useState(branchId);

  const confirm = () => {
    if (chosen === undefined) {
      haptics.error();
      onRefuse();
    } else {
      haptics.buttonPress();
      onConfirm(chosen);
    }
  };

  return (
    <>
      <View style={sheetStyles.list}>
        <PackageBranches
          packageId={packageId}
          chosen={chosen}
          isDisabled={isBusy}
          onChoose={setChosen}
          header={line && <PackageHeader line={line} />}
        />
      </View>
      <View style={[sheetStyles.footer, { paddingBottom: footerInset }]}>
        <Button
          text={confirmText}
          size="lg"
          textSize="lg"
          disabled={isBusy}
          loading={isBusy}
          style={chosen === undefined && styles.faded}
          onPress={confirm}
        />
      </View>
    </>
  );
};

const { fillLight, fillPrimary } = LightTheme.colors;

const styles = StyleSheet.create({
  header: { gap: 10, paddingTop: 8, paddingHorizontal: 12, paddingBottom: 6, backgroundColor: fillLight },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    backgroundColor: fillPrimary,
  },
  name: { flex: 1 },
  faded: { opacity: 0.32 },
});
