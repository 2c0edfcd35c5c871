import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Dimensions, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/app/texts/useI18n';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { Camera } from '@/platform/camera/Camera';
import { cropPhoto, pickPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { CameraRef, Photo } from '@/platform/camera/types';
import '../texts';
import { CameraFrame } from './CameraFrame';
import { CaptureButton } from './CaptureButton';
import { squareIn } from './squareIn';

type Props = {
  /** Closes the camera, also after a failure. */
  onBack: () => void;
  onCaptureImage: (image: Photo) => void;
  style?: StyleProp<ViewStyle>;
};

type RoundProps = {
  icon: IconName;
  size: number;
  label: string;
  disabled?: boolean;
  style: ViewStyle;
  onPress: () => void;
};

const RoundButton = ({ icon, size, label, disabled, style, onPress }: RoundProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    style={[styles.round, style, disabled && styles.faint]}
    onPress={onPress}
  >
    <Icon name={icon} size={size} variant="light" />
  </Pressable>
);

const useIsInFront = () => {
  const isFocused = useIsFocused();
  const [appState, setAppState] = useState(getAppState);
  useEffect(() => onAppStateChange(setAppState), []);
  return isFocused && appState === 'active';
};

/** A camera with a square to aim with, or a photo that is there already. */
export const CalorieTrackerCamera = ({ onBack, onCaptureImage, style }: Props) => {
  const { i18n } = useI18n();
  const camera = useRef<CameraRef>(null);
  const isInFront = useIsInFront();
  const [state, setState] = useState<'starting' | 'ready' | 'missing'>('starting');
  const [isFlashOn, setFlashOn] = useState(false);
  const [isBusy, setBusy] = useState(false);

  const hand = async (work: () => Promise<Photo | undefined>) => {
    if (isBusy) return;
    setBusy(true);
    try {
      const image = await work();
      if (image) onCaptureImage(image);
    } catch {
      onBack();
    }
    setBusy(false);
  };

  const capture = async () => {
    const photo = await camera.current?.takePhoto().catch(() => undefined);
    if (!photo) return;
    await hand(async () => {
      const small = await shrinkPhoto(photo.uri, Math.round(0.85 * photo.width), 0.9);
      return cropPhoto(small.uri, squareIn(small, Dimensions.get('window')));
    });
  };

  const pick = () =>
    hand(async () => {
      const photo = await pickPhoto();
      return photo && shrinkPhoto(photo.uri, Math.round(0.5 * photo.width), 0.7);
    });

  return (
    <View style={[styles.view, style]}>
      {state === 'missing' ? (
        <Text
          text="Your phone does not have a Camera."
          size="xs"
          weight="bold"
          variant="light"
          style={styles.missing}
        />
      ) : (
        <Camera
          ref={camera}
          isActive={isInFront}
          isFlashOn={isFlashOn}
          onReady={() => setState('ready')}
          onMissing={() => setState('missing')}
        />
      )}
      <CameraFrame />
      <View style={styles.capture}>
        <CaptureButton enabled={state === 'ready' && isInFront} onCapture={capture} />
      </View>
      <RoundButton
        icon="picture"
        size={24}
        label={i18n.t('buttons.choose_photo')}
        disabled={isBusy}
        style={styles.bottomRight}
        onPress={pick}
      />
      <RoundButton icon="close" size={16} label={i18n.t('buttons.back')} style={styles.topLeft} onPress={onBack} />
      {state === 'ready' && (
        <RoundButton
          icon={isFlashOn ? 'lighting' : 'lightingOff'}
          size={22}
          label={i18n.t('buttons.flash')}
          style={styles.bottomLeft}
          onPress={() => setFlashOn(!isFlashOn)}
        />
      )}
    </View>
  );
};

const { fillLight, glassDark } = LightTheme.colors;

const EDGE = 15;

const styles = StyleSheet.create({
  view: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: 'black' },
  missing: { margin: 'auto' },
  round: {
    position: 'absolute',
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 23,
    borderColor: fillLight,
  },
  faint: { opacity: 0.5 },
  capture: { position: 'absolute', bottom: EDGE, alignSelf: 'center' },
  topLeft: { top: EDGE, left: EDGE, backgroundColor: glassDark },
  bottomLeft: { bottom: EDGE * 2, left: EDGE },
  bottomRight: { bottom: EDGE * 2, right: EDGE },
});
