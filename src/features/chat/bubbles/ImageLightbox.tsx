import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { GallerySheet } from '@/device/gallery/GallerySheet';
import { ZoomableView } from '@/device/gallery/ZoomableView';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';

type Props = { address: string; onClose: () => void };

/** A picture of the conversation, full screen and zoomable. */
export const ImageLightbox = ({ address, onClose }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const [height, setHeight] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const endLoading = () => setLoading(false);
  return (
    <GallerySheet ref={sheet} isOpen title={i18n.t('texts.chat_picture')} onDismiss={onClose}>
      <View style={styles.place} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <ZoomableView width={DEVICE_WIDTH} height={height} isReady={!isLoading}>
            <Image
              // Without a size a phone shrinks it to the screen, and there is nothing to zoom into.
              source={{ uri: address, width: 3000, height: 3000 }}
              alt={i18n.t('texts.chat_picture')}
              contentFit="contain"
              style={styles.picture}
              onLoad={endLoading}
              onError={endLoading}
            />
          </ZoomableView>
        )}
        {isLoading && <Loader color={colors.fillLight} style={StyleSheet.absoluteFill} />}
      </View>
    </GallerySheet>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1 },
  picture: { flex: 1 },
});
