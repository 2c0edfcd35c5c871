import { colors } from '@/elements/theme';
import type { SkinAttribute } from '../api/types';

/** The text keys for the names of the attributes, without "face_skin_scanner.". */
export const ATTRIBUTE_NAMES = {
  texture: 'attr_texture',
  pores: 'attr_pores',
  pigmentation: 'attr_pigmentation',
  wrinkles: 'attr_wrinkles',
  redness: 'attr_redness',
  hydration: 'attr_hydration',
  radiance: 'attr_radiance',
  firmness: 'attr_firmness',
  acne: 'attr_acne',
  underEye: 'attr_under_eye',
  oilBalance: 'attr_oil_balance',
} as const satisfies Record<SkinAttribute, string>;

const bandOf = (score: number) => (score >= 80 ? 'Green' : score >= 60 ? 'Orange' : 'Pink');

/** The colour of a score and its bar. */
export const getScoreColor = (score: number) => colors[`faceSkinScannerScore${bandOf(score)}`];

export const getScoreBgColor = (score: number) => colors[`faceSkinScannerScore${bandOf(score)}Bg`];
