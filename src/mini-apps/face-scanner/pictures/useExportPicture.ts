import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { savePicture, sharePicture } from './pictureFiles';

/** Resolves to the picture in Base64, with its footer if it gets one. */
type GetPicture = () => Promise<string>;

/** Saves a picture in the phone's gallery, or shares it. */
export const useExportPicture = () => {
  const { t } = useI18n('face_skin_scanner');
  const visit = useVisit();
  const showError = useShowError();

  /** Shows an alert on the page, as the user may have closed the viewer by then. */
  const showAlertInFront = (title: string, words: string) => visit.page.runWhenInFront(() => showAlert(title, words));

  return {
    save: async (name: string, getPicture: GetPicture, savedMessage: string) => {
      if (!(await hasAndroidMediaPermission())) return;
      try {
        await savePicture({ name, imageBase64: await getPicture() });
        showAlertInFront(t('success_saved'), savedMessage);
      } catch (error) {
        reportError(error);
        showAlertInFront(t('error'), t('error_save_failed'));
      }
    },

    share: async (name: string, getPicture: GetPicture, message: string) => {
      const imageBase64 = await getPicture().catch((error) => showError(error, t('error'), t('picture_not_loaded')));
      if (imageBase64 && visit.isInFront()) await sharePicture({ name, imageBase64, message });
    },
  };
};
