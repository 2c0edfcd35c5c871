import { faceTransforms, type TransformKind } from '@/base/routes/faceTransforms';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { TransformOptions } from '../api/types';
import type { LoadingKey, Waiting } from '../loading/stages';
import type { Choice, TransformFeatureConfig } from './TransformFeatureConfig';

type OwnTexts = 'headerTitle' | 'cardSubtitle' | 'screenTitle' | 'screenSubtitle' | 'selectionTitle';

type Own<Kind extends TransformKind> = Omit<
  TransformFeatureConfig,
  'kind' | 'featureName' | 'icon' | 'shareMessage' | 'waiting' | 'i18n' | 'generate'
> & {
  /** If its file is not named as the route. */
  icon?: string;
  /** Under the photo, and under what comes of it. */
  before: LoadingKey;
  after: LoadingKey;
  waiting: Pick<Waiting, 'title' | 'stages'> & Partial<Waiting>;
  i18n: Pick<TransformFeatureConfig['i18n'], OwnTexts>;
  /** A choice as the service takes it. */
  request: (choice: Choice) => TransformOptions<Kind>;
};

/** The whole of a transform: what all of them have alike follows from its name. */
export const transformFeature = <Kind extends TransformKind>(
  kind: Kind,
  { before, after, waiting, i18n, request, ...own }: Own<Kind>,
): TransformFeatureConfig => {
  const name: (typeof faceTransforms)[TransformKind] = faceTransforms[kind];
  return {
    icon: `${name.replaceAll('_', '-')}.png`,
    ...own,
    kind,
    featureName: name,
    shareMessage: `face_skin_scanner.${name}_share_message`,
    waiting: { time: 'loading_time_45s', now: 'loading_original', future: after, ...waiting },
    i18n: {
      ...i18n,
      beforeLabel: `face_skin_scanner.${before}`,
      afterLabel: `face_skin_scanner.${after}`,
      generateButton: `face_skin_scanner.${name}_generate`,
      disclaimer: `face_skin_scanner.${name}_disclaimer`,
      resultDisclaimer: `face_skin_scanner.${name}_result_disclaimer`,
      tryAnother: `face_skin_scanner.${name}_try_another`,
      errorTitle: `face_skin_scanner.${name}_generation_failed`,
      errorMessage: `face_skin_scanner.${name}_generation_failed_message`,
      savedMessage: `face_skin_scanner.${name}_saved_message`,
      featureShareMessage: `face_skin_scanner.${name}_feature_share_message`,
      successBadge: `face_skin_scanner.${name}_success_badge`,
    },
    generate: (userId, faceImage, choice) =>
      faceSkinScannerApiClient.transform(kind, { userId, faceImage }, request(choice)),
  };
};
