/*
 * Derives a skin reading from the colours of a photo, without any model or stored data. `scoresOf`
 * turns mean colours into scores, and `readSkin` ranks them to choose the texts in the requested
 * language. `compareSkins` reads both photos in the same way and sets the results side by side.
 */
import type { AnalyzeScanResult, CompareResult, SkinAttribute } from '@/mini-apps/face-scanner/api/types';
import type { DeepRequired } from '../../http/WithNulls';
import { type Bitmap, meanColor } from '../../pictures/photos';
import type { LocalText } from '../../world/LocalText';
import { seededRandom } from '../../world/random';
import { attributes, comparisonWords, levels, lifestyle, seeDoctor, skinDisclaimer, summaryOf } from './skinWords';

type Language = keyof LocalText;
type Skin = DeepRequired<AnalyzeScanResult>;

/**
 * The order matters: scores are drawn one after another in this order, and it also decides between
 * equal scores in the ranking.
 */
const names = Object.keys(attributes) as SkinAttribute[];

/**
 * Scores are whole numbers from 35 to 97, whatever the photo looks like.
 */
const within = (score: number) => Math.round(Math.min(97, Math.max(35, score)));

/** The same photo always gets the same scores: they come from its light and colours. */
const scoresOf = (photo: Bitmap): Record<SkinAttribute, number> => {
  // Two areas that mirror each other around the middle of the picture. The difference between
  // their colours counts as unevenness.
  const [left, right] = [meanColor(photo, 0.2, 0.4, 0.45, 0.7), meanColor(photo, 0.55, 0.4, 0.8, 0.7)];
  const whole = meanColor(photo, 0, 0, 1, 1);
  const light = (whole[0] + whole[1] + whole[2]) / 3;
  const unevenness = left.reduce((sum, value, channel) => sum + Math.abs(value - (right[channel] ?? 0)), 0);
  // Multiplying by 8 before rounding lets small changes of a mean colour reach the seed. The
  // remainder keeps the sum small enough for exact whole numbers.
  const seed = [...left, ...right, ...whole].reduce((sum, value) => (sum * 31 + Math.round(value * 8)) % 1_000_003, 7);
  const chance = seededRandom(seed);
  const scores = Object.fromEntries(names.map((name) => [name, within(50 + chance() * 46)]));
  // Three of the drawn scores are replaced by measured ones. A mean light of 150 gives a radiance
  // of 80, red that exceeds green by 40 gives a redness of 72, and an unevenness of 30 gives a
  // pigmentation of 84. A higher redness score thus means less red.
  return {
    ...(scores as Record<SkinAttribute, number>),
    radiance: within(50 + light / 5),
    redness: within(92 - Math.max(0, whole[0] - whole[1]) / 2),
    pigmentation: within(94 - unevenness / 3),
  };
};

/**
 * `find` takes the first match, so `levels` must run from the highest `from` to the lowest.
 */
const levelOf = (score: number) => levels.find(({ from }) => score >= from) ?? levels[4];

/**
 * A better score means a younger skin: 80 gives a middle of 22 and the display "20-25".
 */
const ageOf = (score: number) => {
  const middle = Math.round(62 - score / 2);
  return { min: middle - 2, max: middle + 3, display: `${middle - 2}-${middle + 3}` };
};

const average = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);

export const readSkin = (photo: Bitmap, language: Language): Skin => {
  const scores = scoresOf(photo);
  const ranked = names.toSorted((a, b) => scores[b] - scores[a]);
  const [best = 'texture', second = 'pores'] = ranked;
  const [weakest = 'acne', weaker = 'oilBalance'] = ranked.toReversed();
  const overallScore = average(Object.values(scores));

  const readings = names.map((name) => {
    const score = scores[name];
    const { good, weak } = attributes[name];
    const description = (score >= 75 ? good : weak)[language];
    return [name, { score, label: levelOf(score).label[language], description }];
  });

  // The weakest attribute supplies the immediate advice. `slice(-4, -1)` leaves it out and takes
  // the three ranked just above it for skincare, so no advice appears twice.
  return {
    overallScore,
    skinAge: ageOf(overallScore),
    attributes: Object.fromEntries(readings),
    highlights: [best, second].map((name) => attributes[name].good[language]),
    lowlights: [weakest, weaker].map((name) => attributes[name].weak[language]),
    summary: summaryOf(overallScore, attributes[best].name, attributes[weakest].name)[language],
    recommendations: {
      immediate: attributes[weakest].advice[language],
      skincare: ranked.slice(-4, -1).map((name) => attributes[name].advice[language]),
      lifestyle: lifestyle.map((tip) => tip[language]),
      professional: scores[weakest] < 55 ? seeDoctor[language] : '',
    },
  };
};

/**
 * Only these get a row in the breakdown. The overall winner depends on all attributes, so it can
 * differ from the one who wins most rows.
 */
const COMPARED: SkinAttribute[] = ['texture', 'hydration', 'radiance', 'firmness', 'acne', 'underEye'];

const winnerOf = (a: number, b: number) => (a === b ? 'tie' : a > b ? 'A' : 'B');

export const compareSkins = (one: Bitmap, other: Bitmap, language: Language): DeepRequired<CompareResult> => {
  const [a, b] = [readSkin(one, language), readSkin(other, language)];
  const face = ({ skinAge, overallScore, highlights, lowlights }: Skin) => ({
    skinAge,
    overallScore,
    highlights,
    lowlights,
  });
  const winner = winnerOf(a.overallScore, b.overallScore);
  const lead = Math.abs(a.overallScore - b.overallScore);
  const words = comparisonWords;
  return {
    faceA: face(a),
    faceB: face(b),
    comparison: { winner, summary: (winner === 'tie' ? words.even : words.summary(winner, lead))[language] },
    breakdown: COMPARED.map((name) => {
      const [scoreA, scoreB] = [a.attributes[name].score, b.attributes[name].score];
      const { name: title, good, weak } = attributes[name];
      // The better face decides: with 70 and 80, the row gets the good description.
      const description = (Math.max(scoreA, scoreB) >= 75 ? good : weak)[language];
      return { attribute: title[language], scoreA, scoreB, winner: winnerOf(scoreA, scoreB), description };
    }),
    recommendations: { faceA: a.recommendations.immediate, faceB: b.recommendations.immediate },
    conclusion: words.conclusion[language],
  };
};

export const disclaimerIn = (language: Language) => skinDisclaimer[language];
