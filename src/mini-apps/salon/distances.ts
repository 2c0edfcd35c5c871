import type { Lookup } from '@/base/texts/lookup';
import type { Position } from '@/platform/position/types';

/** The radius in metres. */
const EARTH = 6_371_000;

/** On streets, a way is about twice as long as the straight line. */
const DETOUR = 2;
const KMH = { walk: 5, bike: 35 };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The straight line, in whole metres. */
export const metresBetween = (a: Position, b: Position) => {
  const height = Math.sin(radians(b.latitude - a.latitude) / 2) ** 2;
  const width = Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  const share = height + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * width;
  return Math.round(EARTH * 2 * Math.atan2(Math.sqrt(share), Math.sqrt(1 - share)));
};

export const minutesFor = (metres: number, by: keyof typeof KMH) =>
  Math.round(((metres / 1000) * DETOUR * 60) / KMH[by]);

export const formatDistance = (metres: number, i18n: Lookup) =>
  metres < 1000
    ? `${metres} ${i18n.t('salon.meters')}`
    : `${(Math.round(metres / 100) / 10).toFixed(1)} ${i18n.t('texts.km')}`;
