import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { formatAmount, type Nutrient } from './amounts';

/** A nutrient's name and amount. Cells in a row are as wide as their texts, and share the remaining width. */
export const NutrientCell = ({ nutrient, value }: { nutrient: Nutrient; value?: number }) => {
  const { t } = useI18n('calories');
  return (
    <View style={styles.cell}>
      <Text text={nutrient.sign} size="lg" textAlign="center" />
      <Text
        text={t(`nutrient.${nutrient.key}`)}
        size="xxss"
        variant="secondary"
        transform="uppercase"
        textAlign="center"
        numberOfLines={1}
      />
      <Text text={formatAmount(value, nutrient.unit)} size="sm" weight="bold" textAlign="center" numberOfLines={1} />
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 2, paddingHorizontal: 2 },
});
