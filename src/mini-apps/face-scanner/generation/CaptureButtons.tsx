/*
 * Offers the two ways to add a photo as a stacked pair of buttons. A press only reports its source
 * through `onPress`, as one of the two values that `useFacePhotos` takes; opening the camera or
 * the gallery is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { StepButton } from './StepButton';
import type { PhotoSource } from './useFacePhotos';

/** Buttons to take a photo, or to choose one from the gallery. */
export const CaptureButtons = ({ onPress }: { onPress: (source: PhotoSource) => void }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={styles.buttons}>
      <StepButton
        text={t('single_scan_take_photo')}
        icon="cameraOutlines"
        iconSize={23}
        onPress={() => onPress('take_photo')}
      />
      <StepButton
        text={t('single_scan_choose_gallery')}
        icon="imageOutline"
        variant="light_flat"
        onPress={() => onPress('gallery')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ buttons: { gap: 16 } });
