import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextOptions } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { downloadBase64 } from '@/platform/files/files';
import { shareText } from '@/platform/share/share';
import type { FooterFeatureType } from '../api/types';
import { stampFooter } from './pictureFiles';
import type { GeneratedPicture } from './sourceOf';
import { useExportPicture } from './useExportPicture';

type Settings = {
  /** The feature's name in analytics events and file names. */
  featureName: string;
  footerType: FooterFeatureType;
  /** Saves and shares the picture without a footer. */
  skipFooter?: boolean;
  savedMessageKey?: TextKey;
  savedMessageFacts?: TextOptions;
  shareMessageKey?: TextKey;
  featureShareMessageKey?: TextKey;
};

/** Saves a generated picture in the phone's gallery, or shares it. */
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
  const inviting = useOneAtATime();
  const exportPicture = useExportPicture();

  const createFileName = () => `${featureName}_share_${Date.now()}.jpg`;

  const finish = async ({ imageBase64, imageUrl }: GeneratedPicture) => {
    const plain = imageBase64 || (await downloadBase64(imageUrl ?? ''));
    return (skipFooter ? undefined : await stampFooter({ imageBase64: plain }, footerType)) ?? plain;
  };

  const begin = (event: string) => captureAnalyticsEvent(`face_skin_scanner_${featureName}_${event}`);

  const share = (event: string, picture: GeneratedPicture, name: string) =>
    sharing.run(() => {
      begin(event);
      return exportPicture.share(name, () => finish(picture), i18n.t(shareMessageKey));
    });

  return {
    isSaving: saving.isBusy,
    isSharing: sharing.isBusy,

    handleSave: (picture: GeneratedPicture, name: string) =>
      saving.run(() => {
        begin('save');
        return exportPicture.save(name, () => finish(picture), i18n.t(savedMessageKey, savedMessageFacts));
      }),
    handleShare: (picture: GeneratedPicture, name: string) => share('share', picture, name),

    /** Recommends the feature to others: with the picture if its content is given, or else only with a text. */
    handleShareFeature: ({ imageBase64 }: GeneratedPicture = {}) =>
      imageBase64
        ? share('share', { imageBase64 }, createFileName())
        : inviting.run(() => shareText({ message: i18n.t(featureShareMessageKey) })),

    /** Shares a picture from the history. */
    handleShareFromUrl: (imageUrl: string) => share('history_share', { imageUrl }, createFileName()),
  };
};
