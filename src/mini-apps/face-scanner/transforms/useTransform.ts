import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { MadePicture } from '../api/types';
import { useFacePhotos } from '../generation/useFacePhotos';
import { useGeneration } from '../generation/useGeneration';
import { sourceOf } from '../pictures/sourceOf';
import { useSaveShare } from '../pictures/useSaveShare';
import type { Choice, TransformFeature } from './transformFeature';

/** One transform from the photo to the picture. `progress` is there while it is made, `made` afterwards. */
export const useTransform = (userId: string, config: TransformFeature) => {
  const { featureKey, featureName, defaultValue, i18n } = config;
  const [photo, setPhoto] = useState<string>();
  const [choice, setChoice] = useState(defaultValue);
  const [made, setMade] = useState<MadePicture & { source: string }>();
  const picking = useOneAtATime();
  const { progress, isBusy, isAsking, generate } = useGeneration(userId);
  const { isSaving, isSharing, ...files } = useSaveShare({
    ...config,
    savedMessageKey: i18n.savedMessage,
    shareMessageKey: config.shareMessage,
    featureShareMessageKey: i18n.featureShareMessage,
  });

  const report = (word: string, properties?: EventProperties) =>
    captureAnalyticsEvent(`face_skin_scanner_${featureName}_${word}`, properties);

  const { takeFace, pickFace } = useFacePhotos();
  const add = (word: string, getFace: () => Promise<string | undefined>) =>
    picking.run(async () => {
      report(word);
      const face = await getFace();
      if (face) setPhoto(face);
    });

  const start = async () => {
    if (!photo) return;
    await generate({
      pace: config.timeConstant,
      photos: [photo],
      send: async (face) => {
        const answer = await config.generate(userId, face, choice);
        return { ...answer, source: sourceOf(answer.picture) };
      },
      onStart: () => report('start', { option: choice }),
      onDone: (answer) => {
        report('complete', { option: choice });
        setMade(answer);
      },
      failure: { title: i18n.errorTitle, message: 'face_skin_scanner.transform_failed_message' },
    });
  };

  const { picture = {} } = made ?? {};

  return {
    photo,
    choice,
    progress,
    isAsking,
    made,
    isSaving,
    isSharing,
    takePhoto: () => add('take_photo', takeFace),
    pickPhoto: () => add('gallery', pickFace),
    choose: (next: Choice) => {
      if (!isBusy) setChoice(next);
    },
    start,
    save: () => files.handleSave(picture, `${featureKey}_${choice}_${Date.now()}.jpg`),
    share: () => files.handleShare(picture, `${featureKey}_share_${Date.now()}.jpg`),
    shareFeature: () => files.handleShareFeature(picture),
  };
};

export type Transform = ReturnType<typeof useTransform>;
