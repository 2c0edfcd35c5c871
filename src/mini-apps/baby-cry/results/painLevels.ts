/** The colours of the pain levels from 0 to 10. */
const PAIN_LEVELS = [
  '#4CAF50',
  '#8BC34A',
  '#CDDC39',
  '#FFEB3B',
  '#FFC107',
  '#FF9800',
  '#FF5722',
  '#F44336',
  '#E91E63',
  '#9C27B0',
  '#673AB7',
];

const HIGH = 7;

/** How to show a pain level. The service may send fractions, or numbers beyond the scale. */
export const painLevelOf = (level: number) => {
  const score = Math.min(10, Math.max(0, level));
  const index = Math.round(score);
  return { score, index, color: PAIN_LEVELS[index] ?? '#4CAF50', isHigh: score >= HIGH };
};
