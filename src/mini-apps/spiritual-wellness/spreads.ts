import type { Lookup } from '@/base/texts/lookup';
import type { SpreadType } from './api/spiritualWellnessApiClient';

/** The tarot spreads. `analyticsName` is in English for every language. */
export const TAROT_SPREADS = {
  single: {
    text: 'single',
    cardCount: 1,
    icon: 'cracked-fortune-cookie.png',
    analyticsName: 'Single Message of The Day',
  },
  'three-card': { text: 'three_card', cardCount: 3, icon: 'tarot-cards.png', analyticsName: 'Past-Present-Future' },
  'five-card': {
    text: 'five_card',
    cardCount: 5,
    icon: 'choose-tarot-cards.png',
    analyticsName: 'Weekly Energy Spread',
  },
  'celtic-cross': {
    text: 'celtic_cross',
    cardCount: 10,
    icon: 'four-leaf-clover.png',
    analyticsName: 'Celtic Cross Full Spread',
  },
} as const satisfies Record<SpreadType, object>;

/** The spread of a reading that an older version of the app has stored may be unknown here. */
export const getSpreadTitle = (type: SpreadType, i18n: Lookup) => {
  const text = TAROT_SPREADS[type]?.text;
  return i18n.t(text ? `spiritual_wellness.tarot.spreads.${text}.name` : 'spiritual_wellness.tarot.default_title');
};
