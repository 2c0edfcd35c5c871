import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextOptions } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { shareText } from '@/platform/share/share';
import type { FooterFeatureType } from '../api/types';
import { savePicture, sharePicture, stampFooter, urlToBase64 } from './pictureFiles';
import '../texts';
import './texts';

type Settings = {
  /** The word for it in events and file names. */
  featureName: string;
  footerType: FooterFeatureType;
  /** Saves and shares the picture as it was made. */
  skipFooter?: boolean;
  savedMessageKey?: TextKey;
  savedMessageFacts?: TextOptions;
  shareMessageKey?: TextKey;
  featureShareMessageKey?: TextKey;
};

type Given = string | null | undefined;

type Work = { name: string; event: string; getPicture: () => string | Promise<string> };

/** Brings a made picture into the phone's gallery or to somebody else. `isSaving` and `isSharing` tell which goes on. */
export const useSaveShare = ({
  featureName,
  footerType,
  skipFooter = false,
  savedMessageKey = 'face_skin_scanner.saved_to_gallery',
  savedMessageFacts,
  shareMessageKey = 'face_skin_scanner.share_message',
  featureShareMessageKey = 'face_skin_scanner.feature_share_message',
}: Settings) => {
  const { i18n } = useI18n();
  const saving = useOneAtATime();
  const sharing = useOneAtATime();

  const nameNow = (word = '') => `${featureName}_${word}${Date.now()}.jpg`;

  const hasPicture = (picture: Given): picture is string => {
    if (!picture) showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.error_no_image'));
    return Boolean(picture);
  };

  const finish = async (imageBase64: string) =>
    (skipFooter ? undefined : await stampFooter({ imageBase64 }, footerType)) ?? imageBase64;

  const load = async (url: string) => {
    const picture = await urlToBase64(url);
    if (!picture) throw new ExpectedError('The stored picture is gone');
    return picture;
  };

  const begin = (event: string) => captureAnalyticsEvent(`face_skin_scanner_${featureName}_${event}`);

  const save = ({ name, event, getPicture }: Work) =>
    saving.run(async () => {
      begin(event);
      if (!(await hasAndroidMediaPermission())) return;
      try {
        await savePicture({ name, imageBase64: await finish(await getPicture()) });
        showAlert(i18n.t('face_skin_scanner.success_saved'), i18n.t(savedMessageKey, savedMessageFacts));
      } catch (error) {
        reportError(error);
        showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.error_save_failed'));
      }
    });

  const share = ({ name, event, getPicture }: Work) =>
    sharing.run(async () => {
      begin(event);
      const imageBase64 = await finish(await getPicture());
      await sharePicture({ name, imageBase64, message: i18n.t(shareMessageKey) });
    });

  const handleShare = async (imageBase64: Given, name: string) => {
    if (hasPicture(imageBase64)) await share({ name, event: 'share', getPicture: () => imageBase64 });
  };

  return {
    isSaving: saving.isBusy,
    isSharing: sharing.isBusy,

    handleSave: async (imageBase64: Given, name: string) => {
      if (hasPicture(imageBase64)) await save({ name, event: 'save', getPicture: () => imageBase64 });
    },
    handleShare,

    /** Shares what the scanner can do: with the picture, if there is one. */
    handleShareFeature: async (imageBase64?: Given) => {
      if (imageBase64) await handleShare(imageBase64, nameNow('share_'));
      else await shareText({ message: i18n.t(featureShareMessageKey) }).catch(reportError);
    },

    /** These two take a picture of the history. */
    handleSaveFromUrl: async (url: Given) => {
      if (hasPicture(url)) await save({ name: nameNow(), event: 'history_save', getPicture: () => load(url) });
    },
    handleShareFromUrl: async (url: Given) => {
      if (hasPicture(url))
        await share({ name: nameNow('share_'), event: 'history_share', getPicture: () => load(url) });
    },
  };
};
