import type { Lookup } from '@/base/texts/lookup';
import type { SpreadType } from './api/spiritualWellnessApiClient';

/** The ways to lay the cards. `report` is what the analytics services call them, in every language. */
export const TAROT_SPREADS = {
  single: { text: 'single', cardCount: 1, icon: 'cracked-fortune-cookie.png', report: 'Single Message of The Day' },
  'three-card': { text: 'three_card', cardCount: 3, icon: 'tarot-cards.png', report: 'Past-Present-Future' },
  'five-card': { text: 'five_card', cardCount: 5, icon: 'choose-tarot-cards.png', report: 'Weekly Energy Spread' },
  'celtic-cross': {
    text: 'celtic_cross',
    cardCount: 10,
    icon: 'four-leaf-clover.png',
    report: 'Celtic Cross Full Spread',
  },
} as const satisfies Record<SpreadType, object>;

export const getSpreadTitle = (type: SpreadType, i18n: Lookup) =>
  i18n.t(`spiritual_wellness.tarot.spreads.${TAROT_SPREADS[type].text}.name`);
