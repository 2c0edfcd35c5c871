import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CalorieTrackerCamera } from '@/device/camera/CalorieTrackerCamera';
import { PermissionChecker } from '@/device/permissions/PermissionChecker';
import { Modal } from '@/elements/Modal';
import { CloseButton } from '@/elements/modal/CloseButton';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { eachOpening } from '@/elements/visit/eachOpening';
import { useVisit } from '@/elements/visit/Place';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { type DischargePhoto, preparePhoto } from './preparePhoto';

type Props = { visible: boolean; onClose: () => void; onPhoto: (photo: DischargePhoto) => void };

const Camera = ({ visible, onClose, onPhoto }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const { run } = useOneAtATime();
  const visit = useVisit();

  const take = ({ uri }: Photo) =>
    run(async () => {
      // What the camera hands over is a copy already: it will do.
      const prepared = await preparePhoto(uri).catch((error) => {
        reportError(error);
        return { upload: uri, preview: uri };
      });
      visit.check();
      onPhoto(prepared);
      visit.close();
    });

  return (
    <Modal
      visible={visible}
      closable={false}
      fillsBottom
      modalControls={{ modalOptionsContainerStyle: styles.whole }}
      onRequestClose={onClose}
    >
      {visible && (
        <View style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}>
          <PermissionChecker
            permission="camera"
            titleVariant="light"
            bodyStyle={styles.refused}
            beforeChildren={<CloseButton style={styles.close} onPress={onClose} />}
          >
            <CalorieTrackerCamera style={styles.view} onBack={onClose} onCaptureImage={take} />
          </PermissionChecker>
        </View>
      )}
    </Modal>
  );
};

/** Lies over the whole window. The camera is on only while it shows. */
export const DischargeCamera = eachOpening(Camera);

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
