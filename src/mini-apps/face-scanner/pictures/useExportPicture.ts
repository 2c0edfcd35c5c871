import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import { useTellFailure } from '@/elements/useTellFailure';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { savePicture, sharePicture } from './pictureFiles';

/** Resolves with the picture as Base64, as it is to leave the app. */
type GetPicture = () => Promise<string>;

/** Brings a picture into the phone's gallery or to somebody else. */
export const useExportPicture = () => {
  const { t } = useI18n('face_skin_scanner');
  const visit = useVisit();
  const tellFailure = useTellFailure();

  /** By the page, as the viewer may be closed by then. */
  const tell = (title: string, words: string) => visit.page.runWhenInFront(() => showAlert(title, words));

  return {
    save: async (name: string, getPicture: GetPicture, savedMessage: string) => {
      if (!(await hasAndroidMediaPermission())) return;
      try {
        await savePicture({ name, imageBase64: await getPicture() });
        tell(t('success_saved'), savedMessage);
      } catch (error) {
        reportError(error);
        tell(t('error'), t('error_save_failed'));
      }
    },

    share: async (name: string, getPicture: GetPicture, message: string) => {
      const imageBase64 = await getPicture().catch((error) => tellFailure(error, t('error'), t('picture_not_loaded')));
      if (imageBase64 && visit.isInFront()) await sharePicture({ name, imageBase64, message });
    },
  };
};
