import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { ZoomableView } from './ZoomableView';

type Props = {
  image: ImageProps['source'];
  width?: number;
  height?: number;
  isBackgroundDark?: boolean;
  zoomable?: boolean;
  /** Whether it can be zoomed now. */
  isReady?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const ProductImage = ({
  image,
  width = 375,
  height = 375,
  isBackgroundDark = false,
  zoomable = false,
  isReady = true,
  style,
}: Props) => {
  const [isLoading, setLoading] = useState(true);
  const endLoading = () => setLoading(false);

  const picture = (
    <Image
      source={image}
      onLoad={endLoading}
      onError={endLoading}
      style={[styles.picture, isLoading && styles.hidden]}
    />
  );

  return (
    <View style={[styles.box, isBackgroundDark && styles.dark, { width, height }, style]}>
      {zoomable ? (
        <ZoomableView width={width} height={height} isReady={isReady}>
          {picture}
        </ZoomableView>
      ) : (
        picture
      )}
      {isLoading && (
        <Loader color={isBackgroundDark ? colors.fillLight : colors.glassDark} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.fillLight },
  dark: { backgroundColor: colors.glassDark },
  picture: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});
