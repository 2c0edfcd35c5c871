import type { COUNTRY } from '@/base/country';
import type { TransformKind } from '@/base/routes/faceTransforms';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import type { MadePicture, TransformHistoryItem } from '../api/types';
import type { ScannerFeature } from '../features/ScannerFeature';
import type { Waiting } from '../loading/stages';

/** What the person chose: an age, or one of the options. */
export type Choice = string | number;

export type TransformOption = {
  value: string;
  labelKey: TextKey;
  descriptionKey?: TextKey;
  emoji?: string;
  /** A file on the content host. */
  image?: string;
  /** How large it is printed. */
  sizeKey?: TextKey;
};

export type TransformExample = {
  before: string;
  after: string;
  /** Else the feature's own labels. */
  beforeLabelKey?: TextKey;
  afterLabelKey?: TextKey;
};

/** All in which the nine photo transforms differ. */
export type TransformFeatureConfig = ScannerFeature & {
  kind: TransformKind;
  /** In the names of files. */
  featureKey: string;
  /** Its route, and its word in reports. */
  featureName: keyof FaceSkinScannerStackParams;
  /** Where the home has no card for it elsewhere; a link opens it in both countries. */
  country?: typeof COUNTRY;
  /** What the home reports when its card is pressed, if not the route. */
  cardName?: string;
  /** How long a picture usually takes, in milliseconds. */
  timeConstant: number;
  waiting: Waiting;
  captureVariant: 'ageSlider' | 'petTypeSelection' | 'styleGrid' | 'styleImageGrid' | 'typeSelection' | 'bridal';
  options: readonly TransformOption[];
  defaultValue: Choice;
  /** Lists the options before there is a photo. */
  showSupportedDocuments?: boolean;
  exampleImages: readonly TransformExample[];
  i18n: {
    headerTitle: TextKey;
    /** On the home's card. */
    cardSubtitle: TextKey;
    screenTitle: TextKey;
    screenSubtitle: TextKey;
    selectionTitle: TextKey;
    beforeLabel: TextKey;
    afterLabel: TextKey;
    generateButton: TextKey;
    disclaimer: TextKey;
    resultDisclaimer: TextKey;
    tryAnother: TextKey;
    errorTitle: TextKey;
    errorMessage: TextKey;
    savedMessage: TextKey;
    featureShareMessage: TextKey;
    successBadge: TextKey;
  };
  /** What the finished picture is called, for instance in "Your Cute idol look!". */
  formatSuccessBadgeLabel: (choice: Choice, i18n: Lookup) => string;
  /** On the picture itself. */
  formatStyleLabel: (choice: Choice, i18n: Lookup) => string;
  /** Tells one picture of the history from the next. Styles and eras stand there as the service wrote them. */
  formatHistoryLine: (choice: TransformHistoryItem['choice'], i18n: Lookup) => string;
  generate: (userId: string, faceImage: string, choice: Choice) => Promise<MadePicture>;
};
