import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import type { Visit } from '@/elements/visit/createVisit';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { savePicture, sharePicture } from './pictureFiles';

/** Resolves with the picture as Base64, as it is to leave the app. */
type GetPicture = () => Promise<string>;

/** Brings a picture into the phone's gallery or to somebody else. Of the gallery they hear also when they have closed the viewer. */
export const useHandOut = () => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const visit = useVisit();

  const tell = ({ goOn }: Visit, title: TextKey, words: string) => goOn(() => showAlert(i18n.t(title), words));

  return {
    save: async (name: string, getPicture: GetPicture, savedMessage: string) => {
      if (!(await hasAndroidMediaPermission())) return;
      try {
        await savePicture({ name, imageBase64: await getPicture() });
        tell(visit.page, 'face_skin_scanner.success_saved', savedMessage);
      } catch (error) {
        reportError(error);
        tell(visit.page, 'face_skin_scanner.error', t('error_save_failed'));
      }
    },

    share: async (name: string, getPicture: GetPicture, message: string) => {
      const imageBase64 = await getPicture().catch((error) => {
        reportError(error);
        tell(visit, 'face_skin_scanner.error', t('picture_not_loaded'));
      });
      if (imageBase64 && visit.isInFront()) await sharePicture({ name, imageBase64, message });
    },
  };
};
