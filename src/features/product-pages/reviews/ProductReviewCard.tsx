/*
 * Shows a small picture, the name and the price of a package on a band coloured by the rate, as
 * one link.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Price } from '@/catalogue/Price';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { useFormatCardLabel } from '@/catalogue/useFormatCardLabel';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { rateGradient } from './rateGradient';

/**
 * A price that is missing or 0 is not drawn: `Number(undefined)` is `NaN`, which is not above 0.
 */
type Props = { name: string; price?: number; image?: string; rate?: number; onPress: () => void };

/** The package that a review is about. */
export const ProductReviewCard = ({ name, price, image, rate, onPress }: Props) => {
  const formatLabel = useFormatCardLabel();
  // One label for the whole row, so that a screen reader doesn't go through its parts.
  return (
    <Pressable role="link" aria-label={formatLabel([name], { price })} style={styles.row} onPress={onPress}>
      <LinearGradient {...rateGradient(rate)} style={styles.band} />
      <ProductImageCard image={image} width={41} height={41} radius={4} />
      <View style={styles.column}>
        <Text text={name} size="sm" numberOfLines={1} />
        {Number(price) > 0 && <Price price={price} variant="new" />}
      </View>
    </Pressable>
  );
};

/**
 * The band is inset by 10 and the content by 18, which leaves 8 of colour on either side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 18 },
  band: { position: 'absolute', top: 0, bottom: 0, left: 10, right: 10, borderRadius: 8, opacity: 0.6 },
  column: { flex: 1, gap: 2 },
});
