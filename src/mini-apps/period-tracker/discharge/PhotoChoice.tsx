import { Pressable, StyleSheet, View } from 'react-native';
import { PERIOD_TRACKER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { trackDischargeAnalyzer } from './trackDischargeAnalyzer';
import type { useDischargePhoto } from './useDischargePhoto';

type Props = ReturnType<typeof useDischargePhoto> & { onSubmit: (upload: string) => void };

/** The steps before the report: the user adds a photo, and then sends it or removes it. */
export const PhotoChoice = ({ photo, removePhoto, openCamera, isPicking, pickFromGallery, onSubmit }: Props) => {
  const { i18n, t } = useI18n('period_tracker');

  const cancel = () => {
    trackDischargeAnalyzer('_cancel_button_click');
    removePhoto();
  };
  const pressExample = () => {
    trackDischargeAnalyzer('_click_to_upload_photo_click');
    openCamera();
  };

  return (
    <>
      <View style={styles.words}>
        <Text text={t('discharge_analyzer.description')} textAlign="center" />
        <Text text={t('discharge_analyzer.sub_description')} size="sm" variant="secondary" textAlign="center" />
      </View>
      {photo ? (
        <>
          <Picture source={photo.preview} style={styles.picture} />
          <View style={styles.buttons}>
            <Button
              text={t('discharge_analyzer.submit_for_analysis')}
              size="lg"
              before={<Icon name="cloudUploadOutline" variant="light" />}
              onPress={() => onSubmit(photo.upload)}
            />
            <Button text={i18n.t('buttons.cancel')} variant="light_flat" size="lg" onPress={cancel} />
          </View>
        </>
      ) : (
        <>
          <Pressable role="button" style={styles.picture} onPress={pressExample}>
            <Picture
              source={`${PERIOD_TRACKER_IMAGE_BASE_URL}/example-vaginal-discharge-v4.png`}
              fallback={null}
              style={StyleSheet.absoluteFill}
            />
            <View style={styles.veil}>
              <Text
                text={t('discharge_analyzer.click_to_upload')}
                size="lg"
                weight="semibold"
                variant="light"
                textAlign="center"
                style={styles.invitation}
              />
            </View>
          </Pressable>
          <View style={styles.buttons}>
            <Button
              text={t('discharge_analyzer.take_photo')}
              size="lg"
              disabled={isPicking}
              before={<Icon name="cameraOutlines" variant="light" />}
              onPress={openCamera}
            />
            <Button
              text={t('discharge_analyzer.choose_from_library')}
              variant="light_flat"
              size="lg"
              disabled={isPicking}
              loading={isPicking}
              before={<Icon name="imageOutline" />}
              onPress={pickFromGallery}
            />
          </View>
        </>
      )}
      <Text text={t('discharge_analyzer.disclaimer')} size="xs" variant="secondary" textAlign="center" />
    </>
  );
};

const styles = StyleSheet.create({
  words: { gap: 6 },
  picture: {
    width: '100%',
    aspectRatio: 4 / 3,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.periodTrackerBackground,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  // Keeps the white text readable on the light picture.
  invitation: { textShadowColor: colors.textPrimary, textShadowOffset: { width: 0, height: 0 }, textShadowRadius: 6 },
  buttons: { gap: 10 },
});
