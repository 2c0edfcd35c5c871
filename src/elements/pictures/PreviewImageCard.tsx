import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { heavyShadow } from '../heavyShadow';
import { colors } from '../theme';
import { noItemImage } from './noItemImage';

type Props = {
  image?: ImageProps['source'];
  width?: number;
  height?: number;
  radius?: number;
};

export const PreviewImageCard = ({ image, width = 62, height = 62, radius = 10 }: Props) => (
  <View style={[styles.card, { width, height, borderRadius: radius }, heavyShadow({ blur: radius, y: 0 })]}>
    <Image source={image ?? noItemImage} style={[styles.image, { borderRadius: radius }]} />
  </View>
);

const styles = StyleSheet.create({
  card: { zIndex: 1, backgroundColor: colors.fillPrimary },
  image: { width: '100%', height: '100%' },
});
