import type { COUNTRY } from '@/base/country';
import { faceTransforms, type TransformKind } from '@/base/routes/faceTransforms';
import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { GenerationRecovery } from '../api/operations';
import type { Face, FooterFeatureType, TransformOptions, TransformResult } from '../api/types';
import type { LoadingFeatureConfig, LoadingKey } from '../loading/stages';

/** The user's choice: an age, or the value of an option. */
export type Choice = string | number;

export type TransformOption<Value = string> = {
  value: Value;
  labelKey: TextKey;
  /** A short description, or the print size of a document's photo. */
  descriptionKey?: TextKey;
  emoji?: string;
  /** A file on the content host. */
  image?: string;
};

/** A photo and its result, as files on the content host. */
export type TransformExample = { before: string; after: string; beforeLabelKey?: TextKey; afterLabelKey?: TextKey };

/** The configuration of a photo transform: everything that the nine of them don't have in common. */
type Own<Kind extends TransformKind, Value extends Choice> = {
  /** The transform's name in the names of saved files. */
  featureKey: string;
  footerType: FooterFeatureType;
  /** Leaves out the footer: authorities only accept the plain photo. */
  skipFooter?: boolean;
  /** Only needed if the icon's file isn't named after the route. */
  icon?: string;
  /** Only needed if the title in the history differs from the page's title. */
  historyTitle?: TextKey;
  /** The only country in which the scanner's home page shows a card for it. Links open it in both countries. */
  country?: typeof COUNTRY;
  /** The name in the event for a press on the card, if it isn't the route. */
  cardName?: string;
  /** How long a picture usually takes, in milliseconds: the `usualTime` of its generation. */
  timeConstant?: number;
  waiting: Pick<LoadingFeatureConfig, 'title' | 'stages'> & Partial<LoadingFeatureConfig>;
  /** The labels below the photo and below the result. */
  before?: LoadingKey;
  after: LoadingKey;
  /** The label below the photos of the examples, if it isn't `before`. */
  exampleLabel?: TextKey;
  exampleImages: readonly TransformExample[];
  captureVariant: 'ageSlider' | 'petTypeSelection' | 'styleGrid' | 'styleImageGrid' | 'typeSelection' | 'bridal';
  options?: readonly TransformOption<Value>[];
  defaultValue: Value;
  /** Lists the options already before the user adds a photo. */
  showSupportedDocuments?: boolean;
  /** Keys of texts, not a translator: only those that don't follow from the name of the transform. */
  i18n?: { disclaimer?: TextKey; resultDisclaimer?: TextKey };
  /** The choice's name in the message above the result ("Your Cute idol look!") and on the picture. By default its label. */
  formatSuccessBadgeLabel?: (choice: Value, i18n: Lookup) => string;
  formatStyleLabel?: (choice: Value, i18n: Lookup) => string;
  /**
   * In the history: the text around a choice, and the choice's name. The default is its label, or the stored value if there is no
   * such option.
   */
  storedLine?: TextKey;
  nameStored?: (choice: Choice) => TextKey | undefined;
  /** Converts a choice into the options of the request. */
  request: (choice: Value) => TransformOptions<Kind>;
};

/** Completes the configuration of a transform with everything that follows from its name. */
export const transformFeature = <Kind extends TransformKind, Value extends Choice>(
  kind: Kind,
  { options = [], before = 'loading_you', after, waiting, exampleLabel, i18n: ownTextKeys, ...own }: Own<Kind, Value>,
) => {
  const name: (typeof faceTransforms)[TransformKind] = faceTransforms[kind];
  const title: TextKey = `face_skin_scanner.${name}`;
  const beforeLabel: TextKey = `face_skin_scanner.${before}`;

  const nameOption = (choice: Choice, { t }: Lookup) => {
    const option = options.find(({ value }) => value === choice);
    return option ? t(option.labelKey) : String(choice);
  };
  const {
    formatSuccessBadgeLabel = nameOption,
    formatStyleLabel = formatSuccessBadgeLabel,
    storedLine,
    nameStored,
    request,
    ...facts
  } = own;

  return {
    icon: `${name.replaceAll('_', '-')}.png`,
    historyTitle: title,
    timeConstant: 35_000,
    ...facts,
    kind: kind as TransformKind,
    /** The route, and the name in analytics events. */
    featureName: name,
    shareMessage: `face_skin_scanner.${name}_share_message` as const,
    options: options as readonly TransformOption[],
    defaultValue: facts.defaultValue as Choice,
    waiting: { time: 'loading_time_45s', now: 'loading_original', future: after, ...waiting } as LoadingFeatureConfig,
    /** The keys of all texts about the transform. */
    i18n: {
      headerTitle: title,
      cardSubtitle: `face_skin_scanner.${name}_card`,
      screenTitle: `face_skin_scanner.${name}_title`,
      screenSubtitle: `face_skin_scanner.${name}_subtitle`,
      selectionTitle: `face_skin_scanner.${name}_select`,
      beforeLabel,
      afterLabel: `face_skin_scanner.${after}`,
      exampleLabel: exampleLabel ?? beforeLabel,
      generateButton: `face_skin_scanner.${name}_generate`,
      disclaimer: 'face_skin_scanner.transform_disclaimer',
      resultDisclaimer: 'face_skin_scanner.transform_result_disclaimer',
      tryAnother: `face_skin_scanner.${name}_try_another`,
      errorTitle: `face_skin_scanner.${name}_generation_failed`,
      savedMessage: `face_skin_scanner.${name}_saved_message`,
      featureShareMessage: `face_skin_scanner.${name}_feature_share_message`,
      successBadge: `face_skin_scanner.${name}_success_badge`,
      ...ownTextKeys,
    } satisfies Record<string, TextKey>,

    // The casts are safe, as users can only choose the transform's own options.
    formatSuccessBadgeLabel: (choice: Choice, i18n: Lookup) => formatSuccessBadgeLabel(choice as Value, i18n),
    formatStyleLabel: (choice: Choice, i18n: Lookup) => formatStyleLabel(choice as Value, i18n),
    /** The text that distinguishes a picture in the history from others. */
    describeStored: (choice: Choice | undefined, lookup: Lookup) => {
      if (!choice) return lookup.t(`face_skin_scanner.${name}_in_history`);
      const key = nameStored?.(choice);
      const written = key ? lookup.t(key) : nameOption(choice, lookup);
      return storedLine ? lookup.t(storedLine, { choice: written }) : written;
    },
    generate: (face: Face, choice: Choice, recovery: GenerationRecovery): Promise<TransformResult> =>
      faceSkinScannerApiClient.transform(kind, { ...face, ...request(choice as Value) }, recovery),
  };
};

export type TransformFeatureConfig = ReturnType<typeof transformFeature>;
