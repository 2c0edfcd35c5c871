import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { cameraModalProps } from '@/device/camera/cameraModalProps';
import { PhotoCamera } from '@/device/camera/PhotoCamera';
import { Heading } from '@/elements/Heading';
import { Loader } from '@/elements/Loader';
import { PreviewImageCard } from '@/elements/pictures/PreviewImageCard';
import { Text } from '@/elements/Text';
import { useAnnouncement } from '@/elements/useAnnouncement';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Modal } from '@/elements/windows/Modal';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { pausePresses } from '@/platform/gestures/pressPause';
import { mealName } from '../mealName';
import { CalorieTrackerPreview } from './CalorieTrackerPreview';
import { PhotoTips } from './PhotoTips';
import { RefineForm } from './RefineForm';
import { amountsOf } from './toNewMeal';
import { type LogStep, useMealLog } from './useMealLog';

type Props = { userId: string; visible: boolean; onClose: () => void };

type Look = Partial<ComponentProps<typeof Modal>>;

const AddMeal = ({ userId, visible, onClose }: Props) => {
  const { i18n, t } = useI18n('calories');
  const review = useRef<ReviewModalRef>(null);
  const askForReview = () => review.current?.open();
  const log = useMealLog({ userId, askForReview });
  const { step, setStep, photo, found = {}, isSaving } = log;

  useAnnouncement(step === 'failed' ? i18n.t('texts.something_went_wrong') : undefined);
  // Each step has different buttons in the same places, which a double tap must not press.
  useLayoutEffect(() => {
    if (visible) pausePresses();
  }, [visible, step]);

  const { description, englishName: nameEn, thaiName: nameTh, indonesianName: nameId } = found;
  const name = mealName({ nameEn, nameTh, nameId }, i18n);

  const update = () => {
    setStep('refine');
    captureAnalyticsEvent('calorie_tracker_add_meal_update_details_button_click');
  };

  return (
    <Modal
      visible={visible}
      disabled={step === 'loading' || isSaving}
      closableStyles={isSaving && styles.unseen}
      onRequestClose={onClose}
      {...looks[step]}
    >
      {step === 'tips' && <PhotoTips onPressReady={() => setStep('camera')} />}
      {step === 'camera' && <PhotoCamera onBack={onClose} onCaptureImage={log.takePhoto} />}
      {step === 'loading' && (
        <View style={styles.message}>
          <PreviewImageCard image={photo ? { uri: photo } : undefined} width={180} height={180} />
          <Loader size="large" />
          <Heading text={t('analyzing')} weight="bold" textAlign="center" />
          <Text text={t('analyzing_description')} size="sm" variant="weak" textAlign="center" />
        </View>
      )}
      {step === 'preview' && (
        <CalorieTrackerPreview
          image={photo}
          name={name}
          amounts={amountsOf(found)}
          isSaving={isSaving}
          onPressUpdate={update}
          onPressAdd={log.save}
        />
      )}
      {step === 'refine' && (
        <RefineForm
          name={name}
          description={description ?? ''}
          formName={`analysis ${log.analysisCount}`}
          onRefine={log.refine}
          onSkip={() => setStep('preview')}
        />
      )}
      {step === 'failed' && (
        <View role="alert" style={styles.message}>
          <Text text={i18n.t('texts.oops')} weight="bold" textAlign="center" />
          <Text text={i18n.t('texts.something_went_wrong')} size="sm" variant="secondary" textAlign="center" />
        </View>
      )}
      <ReviewModal ref={review} title={t('enjoying')} />
    </Modal>
  );
};

/** The window in which the user adds a meal: takes a photo, checks what was recognised, and logs it. */
export const AddMealSheet = withWindowVisit(AddMeal);

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', paddingHorizontal: 16 },
  narrow: { justifyContent: 'center', paddingHorizontal: 40 },
  card: { borderRadius: 16 },
  // Hides the close button, but keeps its space.
  unseen: { opacity: 0 },
  close: { justifyContent: 'flex-end' },
  message: { alignItems: 'center', gap: 12, padding: 24 },
});

const card = { closable: false, fillsBottom: true, modalControls: { modalOptionsContainerStyle: styles.card } };

/** A sheet whose header has only a close button. */
const sheet = { headerContainerStyles: styles.close };

const looks: Record<LogStep, Look> = {
  tips: { ...card, pressableContainerStyles: styles.middle },
  camera: cameraModalProps,
  loading: { ...card, pressableContainerStyles: styles.narrow },
  preview: sheet,
  refine: sheet,
  failed: sheet,
};
