import { StyleSheet, View } from 'react-native';
import { Picture } from '@/elements/Picture';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';

type Props = { image?: string | number; width?: number; height?: number };

/** A brand's logo that fills its tile. */
export const BrandImage = ({ image, width = 70, height = 70 }: Props) => (
  <View style={[styles.tile, { width, height }]}>
    {image ? <Picture source={image} fallback={null} style={styles.picture} /> : null}
  </View>
);

const styles = StyleSheet.create({
  tile: { borderRadius: 8, backgroundColor: colors.fillLight, ...softShadow(8) },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 8 },
});
