import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextOptions } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { downloadBase64 } from '@/platform/files/files';
import { shareText } from '@/platform/share/share';
import type { FooterFeatureType } from '../api/types';
import { savePicture, sharePicture, stampFooter } from './pictureFiles';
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

  const nameNow = () => `${featureName}_share_${Date.now()}.jpg`;

  const hasPicture = (picture: Given): picture is string => {
    if (!picture) showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.error_no_image'));
    return Boolean(picture);
  };

  const finish = async (imageBase64: string) =>
    (skipFooter ? undefined : await stampFooter({ imageBase64 }, footerType)) ?? imageBase64;

  const begin = (event: string) => captureAnalyticsEvent(`face_skin_scanner_${featureName}_${event}`);

  const save = async (imageBase64: string, name: string) => {
    begin('save');
    if (!(await hasAndroidMediaPermission())) return;
    try {
      await savePicture({ name, imageBase64: await finish(imageBase64) });
      showAlert(i18n.t('face_skin_scanner.success_saved'), i18n.t(savedMessageKey, savedMessageFacts));
    } catch (error) {
      reportError(error);
      showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.error_save_failed'));
    }
  };

  const share = async (imageBase64: string, name: string) =>
    sharePicture({ name, imageBase64: await finish(imageBase64), message: i18n.t(shareMessageKey) });

  const handleShare = (imageBase64: Given, name: string) =>
    sharing.run(() => {
      if (!hasPicture(imageBase64)) return;
      begin('share');
      return share(imageBase64, name);
    });

  return {
    isSaving: saving.isBusy,
    isSharing: sharing.isBusy,

    handleSave: (imageBase64: Given, name: string) =>
      saving.run(() => hasPicture(imageBase64) && save(imageBase64, name)),
    handleShare,

    /** Shares what the scanner can do: with the picture, if there is one. */
    handleShareFeature: (imageBase64?: Given) =>
      imageBase64
        ? handleShare(imageBase64, nameNow())
        : sharing.run(() => shareText({ message: i18n.t(featureShareMessageKey) })),

    /** Takes a picture of the history. */
    handleShareFromUrl: (url: Given) =>
      sharing.run(async () => {
        if (!hasPicture(url)) return;
        begin('history_share');
        await share(await downloadBase64(url), nameNow());
      }),
  };
};
