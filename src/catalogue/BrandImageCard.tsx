import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/elements/Picture';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';

type Props = {
  image?: string;
  width?: number;
  height?: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
};

/** A brand's logo, never cropped. */
export const BrandImageCard = ({ image, width = 90, height = 90, radius = 4, style }: Props) => (
  <View style={[styles.card, { width, height, borderRadius: radius, ...softShadow(radius) }, style]}>
    <Picture source={image} contentFit="contain" style={[StyleSheet.absoluteFill, { borderRadius: radius }]} />
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.fillPrimary },
});
