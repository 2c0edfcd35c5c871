import type { Lookup } from '@/base/texts/lookup';

/** `key` is the service's name for the sign. `icon` is used in shared texts. */
export const ZODIAC_SIGNS = [
  { key: 'Aries', icon: '♈' },
  { key: 'Taurus', icon: '♉' },
  { key: 'Gemini', icon: '♊' },
  { key: 'Cancer', icon: '♋' },
  { key: 'Leo', icon: '♌' },
  { key: 'Virgo', icon: '♍' },
  { key: 'Libra', icon: '♎' },
  { key: 'Scorpio', icon: '♏' },
  { key: 'Sagittarius', icon: '♐' },
  { key: 'Capricorn', icon: '♑' },
  { key: 'Aquarius', icon: '♒' },
  { key: 'Pisces', icon: '♓' },
] as const;

export type ZodiacSign = (typeof ZODIAC_SIGNS)[number];
export type SignKey = ZodiacSign['key'];

/** The sign's name and dates in the app's language. */
export const formatSign = (key: SignKey, i18n: Lookup) => {
  const sign = key.toLowerCase() as Lowercase<SignKey>;
  return {
    name: i18n.t(`spiritual_wellness.zodiac.${sign}.name`),
    dates: i18n.t(`spiritual_wellness.zodiac.${sign}.dates`),
  };
};
