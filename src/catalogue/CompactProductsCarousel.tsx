import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { CompactProductCard, type CompactProductVariant } from './CompactProductCard';

type Props = {
  data?: CompactProductsDataSchema[];
  cardVariant?: CompactProductVariant;
  style?: StyleProp<ViewStyle>;
  /** Style of the spacers before the first and after the last card. */
  itemFakeStyle?: StyleProp<ViewStyle>;
};

export const CompactProductsCarousel = ({ data = [], cardVariant, style, itemFakeStyle }: Props) => (
  <View style={style}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <View style={[styles.end, itemFakeStyle]} />
      {data.map((item) => (
        <View key={item.id} style={styles.cell}>
          <CompactProductCard item={item} variant={cardVariant} />
        </View>
      ))}
      <View style={[styles.end, itemFakeStyle]} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  row: { paddingBottom: 4 },
  cell: { width: moderateScale(92, 1), marginRight: 8 },
  end: { width: 12, height: 50 },
});
