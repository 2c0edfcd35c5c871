import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { CaptureButton } from '@/device/camera/CaptureButton';
import { cameraModalProps } from '@/device/camera/cameraModalProps';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import { Modal } from '@/elements/windows/Modal';
import { Camera } from '@/platform/camera/Camera';
import type { CameraRef, Photo } from '@/platform/camera/types';
import { CameraFrameWithDimming } from './CameraFrameWithDimming';
import { CAMERA_FRAME_SIZE } from './photoSquares';

type CameraProps = { onCapture: (take: () => Promise<Photo | undefined>) => Promise<unknown>; onClose: () => void };

const Viewfinder = ({ onCapture, onClose }: CameraProps) => {
  const { t } = useI18n('drink_water_reminder');
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraRef>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'missing'>('starting');
  const take = async () => camera.current?.takePhoto();
  return (
    <View style={styles.view}>
      {state !== 'missing' && (
        <Camera
          ref={camera}
          isFlashOn={false}
          zoom={0}
          onReady={() => setState('ready')}
          onMissing={() => setState('missing')}
        />
      )}
      {state === 'ready' ? (
        <CameraFrameWithDimming size={CAMERA_FRAME_SIZE} />
      ) : (
        <Text
          text={t(`log_modal.camera_${state === 'missing' ? 'no_access' : 'requesting'}`)}
          size="lg"
          variant="light"
          textAlign="center"
          style={styles.message}
        />
      )}
      {state !== 'missing' && (
        <View style={[styles.shutter, { bottom: bottom + 32 }]}>
          <CaptureButton enabled={state === 'ready'} onCapture={() => onCapture(take)} />
        </View>
      )}
      <IconButton style={[styles.close, { top: top + 16 }]} onPress={onClose}>
        <CircleIcon name="close" variant="glassDark" iconVariant="light" buttonSize={40} iconSize={16} />
      </IconButton>
    </View>
  );
};

/** The camera is only on while the window is open. */
export const CameraModal = ({ visible, ...camera }: CameraProps & { visible: boolean }) => (
  <Modal {...cameraModalProps} visible={visible} onRequestClose={camera.onClose}>
    {visible && <Viewfinder {...camera} />}
  </Modal>
);

const styles = StyleSheet.create({
  view: { flex: 1 },
  message: { margin: 'auto', padding: 24 },
  shutter: { position: 'absolute', alignSelf: 'center' },
  close: { position: 'absolute', left: 16 },
});
