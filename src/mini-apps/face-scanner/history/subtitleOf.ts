import type { Lookup } from '@/base/texts/lookup';
import type { ComparisonHistoryItem, ScanHistoryItem } from '../api/types';
import { transforms } from '../transforms/catalogue/transforms';
import type { HistoryEntry } from './entries';

const scanSubtitle = ({ overallScore: score, skinAge }: ScanHistoryItem, i18n: Lookup) => {
  if (!score) return i18n.t('face_skin_scanner.skin_analysis');
  const age = skinAge?.display;
  return age
    ? i18n.t('face_skin_scanner.history_scan_subtitle', { score, age })
    : i18n.t('face_skin_scanner.history_scan_subtitle_score_only', { score });
};

const WINNERS = {
  A: 'face_skin_scanner.face_a',
  B: 'face_skin_scanner.face_b',
  tie: 'face_skin_scanner.history_comparison_tie',
} as const;

const comparisonSubtitle = ({ winner: won = 'tie', faceA, faceB }: ComparisonHistoryItem, i18n: Lookup) => {
  const winner = i18n.t(WINNERS[won]);
  const [scoreA, scoreB] = [faceA?.overallScore, faceB?.overallScore];
  return scoreA && scoreB
    ? i18n.t('face_skin_scanner.history_comparison_subtitle_full', { scoreA, scoreB, winner })
    : i18n.t('face_skin_scanner.history_comparison_subtitle_winner', { winner });
};

/** A text that distinguishes a result from others of its kind, such as its score. */
export const subtitleOf = ({ type, item }: HistoryEntry, i18n: Lookup) => {
  switch (type) {
    case 'scan':
      return scanSubtitle(item, i18n);
    case 'comparison':
      return comparisonSubtitle(item, i18n);
    case 'baby':
      return i18n.t('face_skin_scanner.history_baby_subtitle');
    default:
      return transforms[type].describeStored(item.choice, i18n);
  }
};
