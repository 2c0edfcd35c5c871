import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CardTitle, ProductPageCard } from './ProductPageCard';

const POINTS = [
  { point: 'first_point', icon: 'badge' },
  { point: 'second_point', icon: 'deals' },
  { point: 'third_point', icon: 'clockOutlines' },
  { point: 'fourth_point', icon: 'installment' },
] as const;

export const AdvantagesSection = () => {
  const { i18n } = useI18n();
  const { textPrimaryVariant, textSecondaryVariant } = useProductThemeVariant();
  return (
    <ProductPageCard style={styles.card}>
      <CardTitle text={i18n.t('advantages.header')} />
      <View style={styles.rows}>
        {POINTS.map(({ point, icon }) => (
          <View key={point} style={styles.row}>
            <View style={styles.picture}>
              <Icon name={icon} size={moderateScale(34)} variant="brand" />
            </View>
            <View style={styles.texts}>
              <Text text={i18n.t(`advantages.${point}.title`)} weight="medium" variant={textPrimaryVariant} />
              <Text text={i18n.t(`advantages.${point}.paragraph`)} size="sm" variant={textSecondaryVariant} />
            </View>
          </View>
        ))}
      </View>
    </ProductPageCard>
  );
};

const styles = StyleSheet.create({
  card: { paddingBottom: 24, paddingHorizontal: 12 },
  rows: { gap: 24, paddingTop: 4 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { ...disc(moderateScale(75), 20), backgroundColor: colors.fillSecondary },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
});
