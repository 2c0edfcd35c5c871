import { Image, type ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { type ScreenshotShareCode, shareCodePicture } from './shareCodes';

type Props = {
  image: string;
  title?: string;
  code?: ScreenshotShareCode;
  imageContainerStyles?: StyleProp<ViewStyle>;
  footerContainerStyles?: StyleProp<ViewStyle>;
};

const logo: number = require('@/assets/images/icons/screenshot_logo.png');

/** The card that is shared: a picture of a screen, and a QR code that leads to the app. */
export const ScreenshotPreview = ({
  image,
  title = '',
  code = 'general',
  imageContainerStyles,
  footerContainerStyles,
}: Props) => {
  const [height, setHeight] = useState(DEVICE_HEIGHT);

  // A screen above the tab bar is lower than the window. With its own height the picture has no empty bands beside it.
  const fit = ({ source }: ImageLoadEventData) => setHeight((DEVICE_WIDTH * source.height) / source.width);

  return (
    <View style={styles.card}>
      <View style={[styles.screen, { height }, imageContainerStyles]}>
        {image !== '' && (
          <Image
            source={{ uri: image }}
            cachePolicy="memory"
            contentFit="contain"
            style={styles.picture}
            onLoad={fit}
          />
        )}
      </View>
      <View style={[styles.footer, footerContainerStyles]}>
        <Image source={shareCodePicture(code)} style={styles.mark} />
        <Text text={title} size="sm" weight="semibold" variant="light" style={styles.title} />
        <Image source={logo} style={styles.mark} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: DEVICE_WIDTH, overflow: 'hidden', backgroundColor: colors.fillLight },
  screen: { width: DEVICE_WIDTH },
  picture: { flex: 1 },
  footer: { width: DEVICE_WIDTH, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 17 },
  mark: { width: 70, height: 70, borderRadius: 8 },
  title: { flex: 1, paddingLeft: 6 },
});
