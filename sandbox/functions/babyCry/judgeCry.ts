import type { CryMeasures } from './measureCry';
import { advice, type Language, reasons, remarks } from './words';

type Reason = keyof typeof reasons;

/** Crying is never quieter than this. */
const SILENCE = 0.003;
/** The pitch of crying in hertz. Adults and engines are lower, whistles higher. */
const VOICE = [200, 1400] as const;

const share = (value: number, from: number, to: number) => Math.min(1, Math.max(0, (value - from) / (to - from)));

export const isNotBaby = ({ loudness, pitch }: CryMeasures) =>
  loudness < SILENCE || pitch < VOICE[0] || pitch > VOICE[1];

/** High and long cries mean pain, short ones burping, rhythmic ones hunger, quiet ones tiredness. */
const weigh = ({ pitch, waver, loudness, burstSeconds, isRhythmic }: CryMeasures): [Reason, number][] => {
  const height = share(pitch, 350, 700);
  const length = share(burstSeconds, 0.4, 4);
  return [
    ['hungry', 0.35 + (isRhythmic ? 0.9 : 0.2) * (1 - height)],
    ['tired', 0.2 + 0.8 * (1 - share(loudness, 0.02, 0.3))],
    ['belly_pain', 0.1 + 1.4 * height * (0.4 + length)],
    ['burping', 0.15 + 0.7 * (1 - length) * (isRhythmic ? 0.3 : 1)],
    ['discomfort', 0.2 + 0.8 * share(waver, 20, 160)],
  ];
};

/** Rounds the weights to percentages that add up to 100. */
const percentages = (weights: [Reason, number][]) => {
  const sum = weights.reduce((all, [, weight]) => all + weight, 0);
  const rounded = weights.map(([reason, weight]) => ({ reason, score: Math.round((weight / sum) * 100) }));
  const [first, ...rest] = rounded.sort((a, b) => b.score - a.score);
  const left = 100 - rest.reduce((all, { score }) => all + score, 0);
  return { main: first?.reason ?? 'discomfort', all: [{ reason: first?.reason, score: left }, ...rest] };
};

/** Writes the analysis of a recording, in the parent's language. */
export const judgeCry = (heard: CryMeasures, language: Language) => {
  const { main, all } = percentages(weigh(heard));
  const scoreOf = (reason: Reason) => all.find((one) => one.reason === reason)?.score ?? 0;
  const distress = 10 * (0.25 + 0.45 * share(heard.pitch, 250, 800) + 0.3 * share(heard.loudness, 0.02, 0.5));
  return {
    probabilities: {
      hungry: scoreOf('hungry'),
      tired: scoreOf('tired'),
      belly_pain: scoreOf('belly_pain'),
      burping: scoreOf('burping'),
      discomfort: scoreOf('discomfort'),
    },
    dominantType: main,
    confidence: scoreOf(main) / 100,
    painLevel: Math.round(distress * 2) / 2,
    analysisText: `${remarks.heard(heard)[language]} ${reasons[main][language]}`,
    recommendations: [...advice[main][language], remarks.calm[language]],
    audioFeatures: {
      pitchMean: heard.pitch,
      pitchVariability: heard.waver,
      cryBurstDuration: heard.burstSeconds,
      cryBurstCount: heard.bursts,
      energyLevel: heard.loudness,
      rhythmicPattern: heard.isRhythmic,
    },
  };
};
