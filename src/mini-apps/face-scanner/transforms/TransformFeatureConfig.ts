import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import type { FooterFeatureType, PassportPhotoSpecs, TransformImageResult, TransformKind } from '../api/types';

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

export type MadePicture = { success?: boolean; picture: TransformImageResult; specs?: PassportPhotoSpecs };

/** All in which the nine photo transforms differ. */
export type TransformFeatureConfig = {
  /** In the names of files. */
  featureKey: string;
  /** Its route, and its word in reports. */
  featureName: keyof FaceSkinScannerStackParams;
  /** As the history and the waiting page know it. */
  loadingFeatureType: TransformKind;
  headerIcon: string;
  footerType: FooterFeatureType;
  /** A passport photo with a strip on it is of no use. */
  skipFooter?: boolean;
  /** How long a picture usually takes, in milliseconds. */
  timeConstant: number;
  captureVariant: 'ageSlider' | 'petTypeSelection' | 'styleGrid' | 'styleImageGrid' | 'typeSelection' | 'bridal';
  options: readonly TransformOption[];
  defaultValue: Choice;
  /** Lists the options before there is a photo. */
  showSupportedDocuments?: boolean;
  exampleImages: readonly TransformExample[];
  i18n: {
    headerTitle: TextKey;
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
    shareMessage: TextKey;
    featureShareMessage: TextKey;
    successBadge: TextKey;
  };
  /** What the finished picture is called, for instance in "Your Cute idol look!". */
  formatSuccessBadgeLabel: (choice: Choice, i18n: Lookup) => string;
  /** On the picture itself. */
  formatStyleLabel: (choice: Choice, i18n: Lookup) => string;
  generate: (userId: string, faceImage: string, choice: Choice) => Promise<MadePicture>;
};
