import type { TextKey } from '@/base/texts/table';
import type { FooterFeatureType } from '../api/types';

/** What everything that the scanner makes has, wherever it is shown. */
export type ScannerFeature = {
  /** Its word in events. */
  featureName: string;
  /** A file on the content host. */
  icon: string;
  /** The title over its part of the history. */
  historyTitle: TextKey;
  /** Which footer the service draws below a saved or shared picture. */
  footerType: FooterFeatureType;
  /** No footer, as an office wants the photo as it is. */
  skipFooter?: boolean;
  /** The words that go with a shared picture. */
  shareMessage: TextKey;
};
