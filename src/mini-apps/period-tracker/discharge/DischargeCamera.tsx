import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CalorieTrackerCamera } from '@/device/camera/CalorieTrackerCamera';
import { PermissionChecker } from '@/device/permissions/PermissionChecker';
import { Modal } from '@/elements/Modal';
import { CloseButton } from '@/elements/modal/CloseButton';
import type { Photo } from '@/platform/camera/types';

type Props = { visible: boolean; onBack: () => void; onCaptureImage: (photo: Photo) => void };

/** Lies over the whole window. The camera is on only while it shows. */
export const DischargeCamera = ({ visible, onBack, onCaptureImage }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal
      visible={visible}
      closable={false}
      fillsBottom
      modalControls={{ modalOptionsContainerStyle: styles.whole }}
      onRequestClose={onBack}
    >
      {visible && (
        <View style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}>
          <PermissionChecker
            permission="camera"
            titleVariant="light"
            bodyStyle={styles.refused}
            beforeChildren={<CloseButton style={styles.close} onPress={onBack} />}
          >
            <CalorieTrackerCamera style={styles.view} onBack={onBack} onCaptureImage={onCaptureImage} />
          </PermissionChecker>
        </View>
      )}
    </Modal>
  );
};

const styles = StyleSheet.create({
  whole: {
    height: '100%',
    maxHeight: '100%',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: '#000',
  },
  view: { flex: 1 },
  close: { alignSelf: 'flex-start', margin: 16 },
  refused: { paddingHorizontal: 24 },
});
