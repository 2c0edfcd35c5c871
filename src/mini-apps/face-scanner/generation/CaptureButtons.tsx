import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';

type Props = { onTakePhoto: () => void; onSelectFromGallery: () => void };

/** The two ways to a photo. */
export const CaptureButtons = ({ onTakePhoto, onSelectFromGallery }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.buttons}>
      <Button
        text={i18n.t('face_skin_scanner.single_scan_take_photo')}
        before={<Icon name="cameraOutlines" size={23} variant="light" />}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        fullWidth
        onPress={onTakePhoto}
      />
      <Button
        text={i18n.t('face_skin_scanner.single_scan_choose_gallery')}
        before={<Icon name="imageOutline" size={20} />}
        variant="light_flat"
        size="lg"
        textSize="lg"
        textWeight="semibold"
        fullWidth
        onPress={onSelectFromGallery}
      />
    </View>
  );
};

const styles = StyleSheet.create({ buttons: { gap: 16 } });
