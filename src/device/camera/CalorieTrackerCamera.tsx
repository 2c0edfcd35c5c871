import { useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { Camera } from '@/platform/camera/Camera';
import { hasFlash } from '@/platform/camera/hasFlash';
import type { CameraRef, Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { CameraFrame } from './CameraFrame';
import { CaptureButton } from './CaptureButton';
import { usePhotoDelivery } from './usePhotoDelivery';
import { usePinchZoom } from './usePinchZoom';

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

const useIsSeen = () => {
  const isInFront = useIsInFront();
  const [appState, setAppState] = useState(getAppState);
  useEffect(() => onAppStateChange(setAppState), []);
  return isInFront && appState === 'active';
};

/** The camera of the calorie and the period tracker, with a frame to aim with. The user can also choose a photo from the phone. */
export const CalorieTrackerCamera = ({ onBack, onCaptureImage, style }: Props) => {
  const { i18n } = useI18n();
  const camera = useRef<CameraRef>(null);
  const isSeen = useIsSeen();
  const { zoom, pinch } = usePinchZoom();
  const [state, setState] = useState<'starting' | 'ready' | 'missing'>('starting');
  const [canFlash, setCanFlash] = useState(false);
  const [isFlashOn, setFlashOn] = useState(false);
  const { isBusy, deliverTaken, deliverPicked } = usePhotoDelivery({ onBack, onCaptureImage });

  useEffect(() => {
    hasFlash().then(setCanFlash, reportError);
  }, []);

  // While it can't be seen the camera is off, and has to start again afterwards.
  if (!isSeen && state === 'ready') setState('starting');

  const capture = async () => {
    const photo = await camera.current?.takePhoto().catch(reportError);
    if (photo) await deliverTaken(photo);
  };

  return (
    <View style={[styles.view, style]}>
      {state === 'missing' ? (
        <Text
          text="Your phone does not have a Camera."
          size="xss"
          weight="bold"
          variant="light"
          style={styles.missing}
        />
      ) : (
        <GestureDetector gesture={pinch}>
          <View style={StyleSheet.absoluteFill}>
            {isSeen && (
              <Camera
                ref={camera}
                isFlashOn={isFlashOn}
                zoom={zoom}
                onReady={() => setState((now) => (now === 'missing' ? now : 'ready'))}
                onMissing={() => setState('missing')}
              />
            )}
          </View>
        </GestureDetector>
      )}
      <CameraFrame />
      <View style={styles.capture}>
        <CaptureButton enabled={state === 'ready' && isSeen} onCapture={capture} />
      </View>
      <RoundButton
        icon="picture"
        size={24}
        label={i18n.t('buttons.choose_photo')}
        disabled={isBusy}
        style={styles.bottomRight}
        onPress={deliverPicked}
      />
      <RoundButton icon="close" size={16} label={i18n.t('buttons.back')} style={styles.topLeft} onPress={onBack} />
      {canFlash && state !== 'missing' && (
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

const EDGE = 15;

const styles = StyleSheet.create({
  view: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: 'black' },
  missing: { margin: 'auto' },
  round: { ...disc(46), position: 'absolute', borderWidth: 2, borderColor: colors.fillLight },
  faint: { opacity: 0.5 },
  capture: { position: 'absolute', bottom: EDGE, alignSelf: 'center' },
  topLeft: { top: EDGE, left: EDGE, backgroundColor: colors.glassDark },
  bottomLeft: { bottom: EDGE * 2, left: EDGE },
  bottomRight: { bottom: EDGE * 2, right: EDGE },
});
