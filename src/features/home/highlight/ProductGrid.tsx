import { StyleSheet, View } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { CompactProductCard } from '@/catalogue/CompactProductCard';
import { OptionalPart } from '@/elements/OptionalPart';

const GAP = 8;
/** Three cards to a row, in a section with side margins of 12. */
const WIDTH = (DEVICE_WIDTH - 24 - 4 * GAP) / 3;

/** The packages of a campaign. */
export const ProductGrid = ({ packages }: { packages: CompactProductsDataSchema[] }) => (
  <View style={styles.grid}>
    {packages.map((item) => (
      <View key={item.id} style={styles.cell}>
        <OptionalPart resetKey={item}>
          <CompactProductCard item={item} variant="skin" showBrand imageSize={WIDTH - 16} />
        </OptionalPart>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 12, paddingHorizontal: GAP },
  // A little less than a third: rounding must not push the last one into a row of its own.
  cell: { width: WIDTH - 0.1 },
});
