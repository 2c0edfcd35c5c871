import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { noItemImage } from './noItemImage';
import { colors } from './theme';

type Props = {
  image?: ImageProps['source'];
  width?: number;
  height?: number;
  radius?: number;
};

export const PreviewImageCard = ({ image, width = 62, height = 62, radius = 10 }: Props) => (
  <View style={[styles.card, shadowOf(radius), { width, height, borderRadius: radius }]}>
    <Image source={image ?? noItemImage} style={[styles.image, { borderRadius: radius }]} />
  </View>
);

// The browser makes one shadow of what one style says about it.
const shadowOf = (radius: number) => ({
  shadowColor: colors.shadowHeavy,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.08,
  shadowRadius: radius,
});

const styles = StyleSheet.create({
  card: { zIndex: 1, backgroundColor: colors.fillPrimary, elevation: 1 },
  image: { width: '100%', height: '100%' },
});
