import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { ZoomableView } from '@/device/gallery/ZoomableView';
import { CircleIcon } from '@/elements/CircleIcon';
import type { IconName } from '@/elements/iconNames';
import { Loader } from '@/elements/Loader';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useAnnouncement } from '@/elements/useAnnouncement';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Window } from '@/elements/windows/Window';
import type { PictureKind } from '../features/scannerFeatures';
import { useViewedPicture } from './useViewedPicture';

type Props = {
  visible: boolean;
  /** The picture's address, or its content as a "data:" URL. */
  imageUrl: string;
  /** Determines the footer of a saved or shared picture, and the message that is shared with it. */
  featureType: PictureKind;
  onClose: () => void;
};

const Viewer = ({ visible, imageUrl, featureType, onClose }: Props) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { top, bottom } = useSafeAreaInsets();
  const [state, setState] = useState<'loading' | 'shown' | 'missing'>('loading');
  const { isBusy, save, share } = useViewedPicture(imageUrl, featureType);
  useAnnouncement(state === 'missing' ? t('picture_not_loaded') : undefined);

  const roundButton = (icon: IconName, label: string, size: number, onPress: () => void) => (
    <Pressable role="button" aria-label={label} disabled={isBusy} onPress={onPress} style={isBusy && styles.busy}>
      <CircleIcon name={icon} buttonSize={size} iconSize={size * 0.42} iconVariant="light" variant="glassDarkStrong" />
    </Pressable>
  );

  return (
    <Window
      visible={visible}
      onClose={onClose}
      animation="fade"
      style={styles.window}
      backdrop={
        <Pressable
          role="button"
          aria-label={i18n.t('buttons.close_modal')}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
      }
    >
      <View style={styles.place}>
        <ZoomableView width={DEVICE_WIDTH} height={HEIGHT} isReady={state === 'shown'} maxScale={5} doubleTapScale={2}>
          <Image
            source={{ uri: imageUrl }}
            cachePolicy="memory"
            alt={t('picture')}
            contentFit="contain"
            style={styles.picture}
            onLoad={() => setState('shown')}
            onError={() => setState('missing')}
          />
        </ZoomableView>
        {state === 'loading' && <Loader size="large" color={colors.iconLight} style={StyleSheet.absoluteFill} />}
        {state === 'missing' && (
          <View style={[StyleSheet.absoluteFill, styles.missing]} pointerEvents="none">
            <Text text={t('picture_not_loaded')} variant="light" textAlign="center" role="alert" />
          </View>
        )}
      </View>
      <View style={[styles.actions, { bottom: bottom + moderateScale(20) }]}>
        {roundButton('downloadOutline', t('save_picture'), ACTION, save)}
        {roundButton('share', t('share_picture'), ACTION, share)}
      </View>
      {isBusy && (
        <View style={[StyleSheet.absoluteFill, styles.overlay]}>
          <Loader size="large" color={colors.iconLight} />
        </View>
      )}
      <View style={[styles.close, { top: top + moderateScale(10) }]}>
        {roundButton('close', i18n.t('icons.close'), moderateScale(44), onClose)}
      </View>
    </Window>
  );
};

/** Shows a picture on the whole screen. The user can zoom in on it, save it and share it. */
export const FaceSkinLightbox = withWindowVisit(Viewer);

const HEIGHT = DEVICE_HEIGHT * 0.75;
const ACTION = moderateScale(56);

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center' },
  backdrop: { backgroundColor: colors.faceSkinScannerLightboxBackdrop },
  place: { height: HEIGHT, overflow: 'hidden' },
  picture: { flex: 1 },
  missing: { justifyContent: 'center', padding: moderateScale(32) },
  actions: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', gap: moderateScale(30) },
  busy: { opacity: 0.5 },
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.faceSkinScannerLightboxOverlay },
  close: { position: 'absolute', right: moderateScale(20) },
});
