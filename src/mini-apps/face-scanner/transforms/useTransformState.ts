import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TransformResult } from '../api/types';
import { type PhotoSource, useFacePhotos } from '../generation/useFacePhotos';
import { useGeneration } from '../generation/useGeneration';
import { sourceOf } from '../pictures/sourceOf';
import { useSaveShare } from '../pictures/useSaveShare';
import type { Choice, TransformFeatureConfig } from './transformFeature';

/** The state of a photo transform. `made` is the result. */
export const useTransformState = (userId: string, config: TransformFeatureConfig) => {
  const { featureKey, featureName, defaultValue, i18n: textKeys } = config;
  const [photo, setPhoto] = useState<string>();
  const [choice, setChoice] = useState(defaultValue);
  const [made, setMade] = useState<TransformResult & { source: string }>();
  const getPhoto = useFacePhotos(featureName);
  const generation = useGeneration(userId);
  const { isSaving, isSharing, ...files } = useSaveShare({
    ...config,
    savedMessageKey: textKeys.savedMessage,
    shareMessageKey: config.shareMessage,
    featureShareMessageKey: textKeys.featureShareMessage,
  });

  const track = (word: string) => captureAnalyticsEvent(`face_skin_scanner_${featureName}_${word}`, { option: choice });

  const start = async () => {
    if (!photo) return;
    await generation.generate({
      kind: config.kind,
      usualTime: config.timeConstant,
      photos: [photo],
      send: async ([faceImage = ''], recovery) => {
        const answer = await config.generate({ userId, faceImage }, choice, recovery);
        return { ...answer, source: sourceOf(answer.picture) };
      },
      track,
      onDone: (answer) => setMade(answer),
      failure: { title: textKeys.errorTitle, message: 'face_skin_scanner.transform_failed_message' },
    });
  };

  const { picture = {} } = made ?? {};

  return {
    photo,
    choice,
    generation,
    made,
    isSaving,
    isSharing,
    addPhoto: (source: PhotoSource) => getPhoto(source, setPhoto),
    choose: (next: Choice) => {
      if (!generation.isBusy) setChoice(next);
    },
    start,
    save: () => files.handleSave(picture, `${featureKey}_${choice}_${Date.now()}.jpg`),
    share: () => files.handleShare(picture, `${featureKey}_share_${Date.now()}.jpg`),
    shareFeature: () => files.handleShareFeature(picture),
  };
};

export type TransformState = ReturnType<typeof useTransformState>;
