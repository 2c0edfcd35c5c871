import type { Lookup } from '@/base/texts/lookup';
import type { ComparisonHistoryItem, ScanHistoryItem } from '../api/types';
import type { HistoryEntry } from './entries';

const scanned = ({ overallScore: score, skinAge }: ScanHistoryItem, i18n: Lookup) => {
  if (!score) return i18n.t('face_skin_scanner.history_scan_subtitle_default');
  const age = skinAge?.display;
  return age
    ? i18n.t('face_skin_scanner.history_scan_subtitle', { score, age })
    : i18n.t('face_skin_scanner.history_scan_subtitle_score_only', { score });
};

const WINNERS = {
  A: 'face_skin_scanner.history_comparison_face_a',
  B: 'face_skin_scanner.history_comparison_face_b',
  tie: 'face_skin_scanner.history_comparison_tie',
} as const;

const compared = ({ winner: won = 'tie', faceA, faceB }: ComparisonHistoryItem, i18n: Lookup) => {
  const winner = i18n.t(WINNERS[won]);
  const [scoreA, scoreB] = [faceA?.overallScore, faceB?.overallScore];
  return scoreA && scoreB
    ? i18n.t('face_skin_scanner.history_comparison_subtitle_full', { scoreA, scoreB, winner })
    : i18n.t('face_skin_scanner.history_comparison_subtitle_winner', { winner });
};

/** What tells one result from the next of its kind. Styles and eras stand there as the service wrote them. */
export const subtitleOf = ({ type, item }: HistoryEntry, i18n: Lookup): string => {
  switch (type) {
    case 'scan':
      return scanned(item, i18n);
    case 'comparison':
      return compared(item, i18n);
    case 'baby':
      return i18n.t('face_skin_scanner.history_baby_subtitle');
    case 'futureSelf':
      return item.targetAge
        ? i18n.t('face_skin_scanner.history_future_self_subtitle', { age: item.targetAge })
        : i18n.t('face_skin_scanner.history_future_self_default');
    case 'genderSwap':
      return item.targetGender
        ? i18n.t('face_skin_scanner.history_gender_swap_target', {
            gender: i18n.t(`face_skin_scanner.history_gender_swap_${item.targetGender}`),
          })
        : i18n.t('face_skin_scanner.history_gender_swap_default');
    case 'petTwin':
      return item.petType
        ? i18n.t('face_skin_scanner.history_pet_twin_type', {
            type: i18n.t(`face_skin_scanner.history_pet_twin_${item.petType === 'dog' ? 'dog' : 'cat'}`),
          })
        : i18n.t('face_skin_scanner.history_pet_twin_default');
    case 'kpopTransform':
      return item.gender
        ? i18n.t('face_skin_scanner.history_kpop_style', { style: item.gender })
        : i18n.t('face_skin_scanner.history_kpop_default');
    case 'passportPhoto':
      return item.backgroundType || i18n.t('face_skin_scanner.history_passport_default');
    case 'animeTransform':
      return item.animeStyle
        ? i18n.t('face_skin_scanner.history_anime_style', { style: item.animeStyle })
        : i18n.t('face_skin_scanner.history_anime_default');
    case 'thaiEraTransform':
      return item.era || i18n.t('face_skin_scanner.history_thai_era_default');
    case 'bridalTransform':
      return item.bridalStyle || i18n.t('face_skin_scanner.history_bridal_default');
    case 'hairstyle':
      return item.styleName
        ? i18n.t('face_skin_scanner.history_hairstyle_style', { style: item.styleName })
        : i18n.t('face_skin_scanner.history_hairstyle_default');
  }
};
