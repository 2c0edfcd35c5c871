import { useEffect, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { pickFace, prepareFace, takeFace } from '../generation/faces';
import { useGeneration } from '../generation/useGeneration';
import { useSaveShare } from '../pictures/useSaveShare';
import type { Choice, MadePicture, TransformFeatureConfig } from './TransformFeatureConfig';

/** One transform from the photo to the picture: `made` is there when it is, and `isGenerating` until then. */
export const useTransform = (userId: string, config: TransformFeatureConfig) => {
  const { featureKey, featureName, defaultValue, i18n } = config;
  const [photo, setPhoto] = useState<string>();
  const [choice, setChoice] = useState(defaultValue);
  const [isGenerating, setGenerating] = useState(false);
  const [made, setMade] = useState<MadePicture>();
  const picking = useOneAtATime();
  const { progress, generate, isStarting, cancelStart } = useGeneration(userId);
  const { isSaving, isSharing, ...files } = useSaveShare({
    ...config,
    savedMessageKey: i18n.savedMessage,
    shareMessageKey: i18n.shareMessage,
    featureShareMessageKey: i18n.featureShareMessage,
  });

  const report = (word: string, properties?: EventProperties) =>
    captureAnalyticsEvent(`face_skin_scanner_${featureName}_${word}`, properties);

  useEffect(() => {
    captureAnalyticsEvent(`face_skin_scanner_${featureName}_view`);
  }, [featureName]);

  const add = (word: string, getFace: () => Promise<string | undefined>) =>
    picking.run(async () => {
      report(word);
      const face = await getFace();
      if (face) setPhoto(face);
    });

  const start = async () => {
    if (!photo) return;
    await generate(config.timeConstant, {
      onStart: () => {
        report('start', { option: choice });
        setGenerating(true);
      },
      send: async () => config.generate(userId, await prepareFace(photo), choice),
      onDone: (answer) => {
        report('complete', { option: choice });
        setMade(answer);
        setGenerating(false);
      },
      failure: { title: i18n.errorTitle, message: i18n.errorMessage },
      onFailed: () => setGenerating(false),
    });
  };

  const startAgain = () => {
    cancelStart();
    setPhoto(undefined);
    setMade(undefined);
    setChoice(defaultValue);
  };

  const { picture = {} } = made ?? {};

  return {
    photo,
    choice,
    isGenerating,
    progress,
    made,
    isSaving,
    isSharing,
    takePhoto: () => add('take_photo', takeFace),
    pickPhoto: () => add('gallery', pickFace),
    choose: (next: Choice) => {
      if (!isStarting()) setChoice(next);
    },
    start,
    startAgain,
    save: () => files.handleSave(picture, `${featureKey}_${choice}_${Date.now()}.jpg`),
    share: () => files.handleShare(picture, `${featureKey}_share_${Date.now()}.jpg`),
    shareFeature: () => files.handleShareFeature(picture),
  };
};

export type Transform = ReturnType<typeof useTransform>;
