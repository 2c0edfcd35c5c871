import type { TextKey } from '@/base/texts/table';
import type { FooterFeatureType } from '../api/types';

/** What everything that the scanner makes has, wherever it is shown. */
export type ScannerFeature = {
  /** Its word in events. */
  featureName: string;
  /** A file on the content host. */
  icon: string;
  /** Over its part of the history. */
  historyTitle: TextKey;
  /** Below a saved or shared picture. */
  footerType: FooterFeatureType;
  /** No footer, as an office wants the photo as it is. */
  skipFooter?: boolean;
  /** Goes with a shared picture. */
  shareMessage: TextKey;
};
