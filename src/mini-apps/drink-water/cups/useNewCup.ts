import { Keyboard } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisitState } from '@/elements/visit/useVisitState';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { pickPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { openAppSettings } from '@/platform/links/links';
import { requestPermission } from '@/platform/permissions/permissions';
import { createCustomCup } from '../api/cups';
import { parseMillilitres } from '../log/parseMillilitres';
import { trackWaterReminder } from '../trackWaterReminder';
import { preparePickedPhoto, prepareTakenPhoto } from './cupPhoto';

type CupDraft = { name: string; ml: string; image?: string };

export const blankCup: CupDraft = { name: '', ml: '250' };

/** The unfinished form for a new cup. It is kept if the user closes the sheet. */
export const useCupDraft = () => useVisitState<CupDraft | undefined>('new cup', undefined, 'page');

/** The state and actions of the form for a new cup. */
export const useNewCup = (userId: string) => {
  const { i18n, t } = useI18n('drink_water_reminder');
  const [cup = blankCup, setCup] = useCupDraft();
  const [isCameraOpen, setCameraOpen] = useVisitState('camera is open', false);
  const { run: runSave, isBusy: isCreating } = useOneAtATime();
  const { run: runPhoto } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();
  useBlockClosing(isCreating);

  const showMessage = (message: string) =>
    visit.runWhenInFront(() => showAlert(t('log_modal.error_log_title'), message));

  const keepImage = (image: string) => setCup((now) => now && { ...now, image });

  const openCamera = async () => {
    const status = await requestPermission('camera').catch(reportError);
    if (status === 'granted') return setCameraOpen(true);
    visit.runWhenInFront(() =>
      showAlert(t('log_modal.camera_permission_title'), t('log_modal.camera_permission_denied'), [
        { text: i18n.t('buttons.cancel'), style: 'cancel' },
        { text: t('log_modal.camera_permission_open_settings'), onPress: openAppSettings },
      ]),
    );
  };

  const takePhoto = async (take: () => Promise<Photo | undefined>) => {
    try {
      const photo = await take();
      if (photo) keepImage(await prepareTakenPhoto(photo));
      else showMessage(t('log_modal.error_camera_capture'));
    } catch (error) {
      reportError(error);
      const reason = error instanceof Error ? error.message : String(error);
      showMessage(`${t('log_modal.error_camera')}: ${reason}`);
    }
    setCameraOpen(false);
  };

  const pickImage = () =>
    runPhoto(async () => {
      try {
        const photo = await pickPhoto();
        if (photo) keepImage(await preparePickedPhoto(photo));
      } catch (error) {
        showError(error, i18n.t('texts.oops'), i18n.t('texts.something_went_wrong'));
      }
    });

  const choosePhoto = () =>
    showAlert(t('log_modal.photo_options_title'), undefined, [
      { text: t('log_modal.photo_option_camera'), onPress: () => runPhoto(openCamera) },
      { text: t('log_modal.photo_option_gallery'), onPress: pickImage },
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
    ]);

  const save = () =>
    runSave(async () => {
      Keyboard.dismiss();
      const amountMl = parseMillilitres(cup.ml);
      if (!amountMl) {
        return visit.runWhenInFront(() =>
          showAlert(t('log_modal.invalid_size_title'), t('log_modal.invalid_size_message')),
        );
      }
      const name = cup.name || t('log_modal.default_cup_name');
      try {
        await createCustomCup(userId, { name, amountMl }, cup.image);
      } catch (error) {
        return showError(error, t('log_modal.error_log_title'), t('log_modal.error_save_cup'));
      }
      trackWaterReminder.logWaterIntakeQuickAddAddCupSaveCupButtonClick({ cupName: name, cupMlAmount: amountMl });
      visit.close();
    });

  return {
    cup,
    change: (fields: Partial<CupDraft>) => setCup({ ...cup, ...fields }),
    choosePhoto,
    save,
    isCreating,
    isCameraOpen,
    closeCamera: () => setCameraOpen(false),
    takePhoto,
  };
};
