import type { TextKey } from '@/base/texts/table';
import type { FooterFeatureType } from '../api/types';

/** The properties that all kinds of results have, wherever they are shown. */
export type ScannerFeature = {
  /** The name in analytics events. */
  featureName: string;
  /** A file on the content host. */
  icon: string;
  /** The title of its section in the history. */
  historyTitle: TextKey;
  /** The footer that the service draws below a saved or shared picture. */
  footerType: FooterFeatureType;
  /** Leaves out the footer: authorities only accept the plain photo. */
  skipFooter?: boolean;
  /** The message that is sent with a shared picture. */
  shareMessage: TextKey;
};
