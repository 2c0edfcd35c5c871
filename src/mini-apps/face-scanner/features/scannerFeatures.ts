import type { HistoryItemType } from '../api/types';
import { transforms } from '../transforms/catalogue/transforms';
import type { ScannerFeature } from './ScannerFeature';

/** The kinds of results: those in the history, and "tobe", the picture of the future skin that belongs to a scan. */
export type PictureKind = HistoryItemType | 'tobe';

const scan: ScannerFeature = {
  featureName: 'single_scan',
  icon: 'skin-analysis.png',
  historyTitle: 'face_skin_scanner.skin_analysis',
  footerType: 'skinScan',
  shareMessage: 'face_skin_scanner.lightbox_share_scan',
};

export const scannerFeatures: Record<PictureKind, ScannerFeature> = {
  scan,
  comparison: {
    featureName: 'pk_comparison',
    icon: 'gold-medal-with-star.png',
    historyTitle: 'face_skin_scanner.skin_comparison',
    // Not "comparison": both analyses have the same footer.
    footerType: 'skinScan',
    shareMessage: 'face_skin_scanner.lightbox_share_comparison',
  },
  baby: {
    featureName: 'baby',
    icon: 'baby-milk-bottle.png',
    historyTitle: 'face_skin_scanner.baby_prediction',
    footerType: 'baby',
    shareMessage: 'face_skin_scanner.baby_share_message',
  },
  tobe: {
    ...scan,
    featureName: 'single_scan_tobe',
    historyTitle: 'face_skin_scanner.tobe_result_title',
    shareMessage: 'face_skin_scanner.tobe_share_message',
  },
  ...transforms,
};
