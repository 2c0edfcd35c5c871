import type { Lookup } from '@/base/texts/lookup';
import type { SpreadType } from './api/spiritualWellnessApiClient';

export const TAROT_SPREADS = [
  { type: 'single', text: 'single', cardCount: 1, icon: 'cracked-fortune-cookie.png' },
  { type: 'three-card', text: 'three_card', cardCount: 3, icon: 'tarot-cards.png' },
  { type: 'five-card', text: 'five_card', cardCount: 5, icon: 'choose-tarot-cards.png' },
  { type: 'celtic-cross', text: 'celtic_cross', cardCount: 10, icon: 'four-leaf-clover.png' },
] as const satisfies { type: SpreadType; text: string; cardCount: number; icon: string }[];

/** What reports call the spreads, whatever language the app shows. */
export const TAROT_TYPE_MAP: Record<SpreadType, string> = {
  single: 'Single Message of The Day',
  'three-card': 'Past-Present-Future',
  'five-card': 'Weekly Energy Spread',
  'celtic-cross': 'Celtic Cross Full Spread',
};

export const getSpreadTitle = (type: string, i18n: Lookup) => {
  const spread = TAROT_SPREADS.find((one) => one.type === type);
  return i18n.t(
    spread ? `spiritual_wellness.tarot.spreads.${spread.text}.name` : 'spiritual_wellness.tarot.default_title',
  );
};
