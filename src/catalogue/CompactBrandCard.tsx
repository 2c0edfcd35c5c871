import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Distance, RedirectSchema } from '@/api/catalogue/schemas';
import { preloadRoute } from '@/base/routes/preloadRoute';
import type { TextVariant } from '@/elements/colors/variantColor';
import { HitSlop } from '@/elements/HitSlop';
import { Text } from '@/elements/Text';
import { BrandImageCard } from './BrandImageCard';
import { DistanceText } from './branches/DistanceText';
import { useListing } from './Listing';
import { openBrand } from './redirects';

type Props = {
  id: number;
  name: string;
  image?: string;
  distance?: Distance;
  distanceVariant?: TextVariant;
  redirect?: RedirectSchema;
  showImage?: boolean;
  style?: StyleProp<ViewStyle>;
  styleTexts?: StyleProp<ViewStyle>;
};

/** A package's brand in one line: logo, name and distance. */
export const CompactBrandCard = ({
  id,
  name,
  image,
  distance,
  distanceVariant,
  redirect,
  showImage = true,
  style,
  styleTexts,
}: Props) => {
  const { leave } = useListing();
  const press = () => {
    leave();
    openBrand({ id, redirect });
  };

  return (
    <Pressable role="link" style={[styles.row, style]} onPressIn={() => preloadRoute('brand')} onPress={press}>
      <HitSlop />
      {showImage && <BrandImageCard image={image} width={16} height={16} radius={2} />}
      <View style={[styles.texts, styleTexts]}>
        <Text text={name} size="xs" variant="secondary" numberOfLines={1} style={styles.name} />
        <DistanceText distance={distance} isZeroKnown size="xs" variant={distanceVariant} style={styles.distance} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, zIndex: 1 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  name: { flexShrink: 1 },
  distance: { flexShrink: 0, marginRight: -3 },
});
