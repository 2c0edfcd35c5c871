import { TAVORO_CDN_URL } from '@/base/config';
import { TAROT_CARD_FILENAMES } from './cards';

/** Where a picture of the tool lies: "magic-ball.png". */
export const getPictureUrl = (file: string) => `${TAVORO_CDN_URL}/spiritual-wellness-mini-app/${file}`;

const files = new Map([...TAROT_CARD_FILENAMES].map(([name, file]) => [name.toLowerCase(), file]));

/** By a card's English name, however it is spelled; an unknown card shows its back. */
export const getTarotCardImageUrl = (name: string) => {
  const file = files.get(name.trim().toLowerCase());
  return getPictureUrl(file ? `tarot-cards/${encodeURIComponent(file)}` : 'tarot-cards.png');
};
