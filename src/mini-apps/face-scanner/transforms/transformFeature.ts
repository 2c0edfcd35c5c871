import type { COUNTRY } from '@/base/country';
import { faceTransforms, type TransformKind } from '@/base/routes/faceTransforms';
import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { GenerationLookup } from '../api/operations';
import type { Face, FooterFeatureType, MadePicture, TransformOptions } from '../api/types';
import type { LoadingFeatureConfig, LoadingKey } from '../loading/stages';

/** What the person chose: an age, or one of the options. */
export type Choice = string | number;

export type TransformOption<Value = string> = {
  value: Value;
  labelKey: TextKey;
  /** A few words more, or the size in which it is printed. */
  descriptionKey?: TextKey;
  emoji?: string;
  /** A file on the content host. */
  image?: string;
};

/** Two pictures with their labels. */
export type TransformExample = { before: string; after: string; beforeLabelKey?: TextKey; afterLabelKey?: TextKey };

/** All in which the nine photo transforms differ. */
type Own<Kind extends TransformKind, Value extends Choice> = {
  /** Its word in the names of saved files. */
  featureKey: string;
  footerType: FooterFeatureType;
  /** No footer, as an office wants the photo as it is. */
  skipFooter?: boolean;
  /** If its file is not named as the route. */
  icon?: string;
  /** If the history doesn't call it as its page does. */
  historyTitle?: TextKey;
  /** The only country whose home has a card for it. A link opens it in both. */
  country?: typeof COUNTRY;
  /** What the home reports when its card is pressed, if not the route. */
  cardName?: string;
  /** How long a picture usually takes, in milliseconds. */
  timeConstant?: number;
  waiting: Pick<LoadingFeatureConfig, 'title' | 'stages'> & Partial<LoadingFeatureConfig>;
  /** The labels under the photo and under the result. */
  before?: LoadingKey;
  after: LoadingKey;
  /** The label under the photos of the examples, if not the same. */
  exampleLabel?: TextKey;
  exampleImages: readonly TransformExample[];
  captureVariant: 'ageSlider' | 'petTypeSelection' | 'styleGrid' | 'styleImageGrid' | 'typeSelection' | 'bridal';
  options?: readonly TransformOption<Value>[];
  defaultValue: Value;
  /** Lists the options before there is a photo. */
  showSupportedDocuments?: boolean;
  /** Texts that don't follow from its name. */
  i18n?: { disclaimer?: TextKey; resultDisclaimer?: TextKey };
  /** What the finished picture is called, as in "Your Cute idol look!", and what stands on it; else the option's label. */
  formatSuccessBadgeLabel?: (choice: Value, i18n: Lookup) => string;
  formatStyleLabel?: (choice: Value, i18n: Lookup) => string;
  /** The history's line around a choice, and the choice's name in it if not the service's own word. */
  storedLine?: TextKey;
  nameStored?: (choice: Choice) => TextKey;
  /** A choice as the service takes it. */
  request: (choice: Value) => TransformOptions<Kind>;
};

/** The whole of a transform: what all of them have alike follows from its name. */
export const transformFeature = <Kind extends TransformKind, Value extends Choice>(
  kind: Kind,
  { options = [], before = 'loading_you', after, waiting, exampleLabel, i18n, ...own }: Own<Kind, Value>,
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
    /** Its route, and its word in reports. */
    featureName: name,
    shareMessage: `face_skin_scanner.${name}_share_message` as const,
    options: options as readonly TransformOption[],
    defaultValue: facts.defaultValue as Choice,
    waiting: { time: 'loading_time_45s', now: 'loading_original', future: after, ...waiting } as LoadingFeatureConfig,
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
      ...i18n,
    } satisfies Record<string, TextKey>,

    // The casts hold, as only the feature's own options can be chosen.
    formatSuccessBadgeLabel: (choice: Choice, i18n: Lookup) => formatSuccessBadgeLabel(choice as Value, i18n),
    formatStyleLabel: (choice: Choice, i18n: Lookup) => formatStyleLabel(choice as Value, i18n),
    /** Tells one picture of the history from the next. */
    describeStored: (choice: Choice | undefined, { t }: Lookup) => {
      if (!choice) return t(`face_skin_scanner.${name}_in_history`);
      const written = nameStored ? t(nameStored(choice)) : String(choice);
      return storedLine ? t(storedLine, { choice: written }) : written;
    },
    generate: (face: Face, choice: Choice, lookup: GenerationLookup): Promise<MadePicture> =>
      faceSkinScannerApiClient.transform(kind, { ...face, ...request(choice as Value) }, lookup),
  };
};

export type TransformFeatureConfig = ReturnType<typeof transformFeature>;
