import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/elements/modal/CloseButton';
import type { Photo } from '@/platform/camera/types';
import { PermissionChecker } from '../permissions/PermissionChecker';
import { CalorieTrackerCamera } from './CalorieTrackerCamera';

type Props = { onBack: () => void; onCaptureImage: (image: Photo) => void };

/** Fills a black window with the camera; where it may not be used, with what to do about that, and the way out. */
export const PhotoCamera = (camera: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}>
      <PermissionChecker
        permission="camera"
        titleVariant="light"
        bodyStyle={styles.refused}
        beforeChildren={<CloseButton style={styles.close} onPress={camera.onBack} />}
      >
        <CalorieTrackerCamera style={styles.view} {...camera} />
      </PermissionChecker>
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  close: { alignSelf: 'flex-start', margin: 16 },
  refused: { paddingHorizontal: 24 },
});
