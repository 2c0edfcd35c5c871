import { StyleSheet, View } from 'react-native';
import { LightTheme } from '@/elements/theme';
import { Price } from '../Price';

/** The price over the handle that is being moved. */
export const SliderLabel = ({ price }: { price: number }) => (
  <View style={styles.place}>
    <View style={styles.label}>
      <Price price={price} priceSize="xxss" inlinePriceCurrency variant="light" numberOfLines={1} />
    </View>
    <View style={styles.notch} />
  </View>
);

const { fillBrand } = LightTheme.colors;

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 24, width: 120, alignItems: 'center' },
  label: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: fillBrand },
  notch: {
    borderTopWidth: 4,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopColor: fillBrand,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
