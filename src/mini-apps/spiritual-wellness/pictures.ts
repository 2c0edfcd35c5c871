import { TAVORO_CDN_URL } from '@/base/config';
import { TAROT_CARD_FILENAMES } from './cards';

/** The URL of one of the tool's pictures, such as "magic-ball.png". */
export const getPictureUrl = (file: string) => `${TAVORO_CDN_URL}/spiritual-wellness-mini-app/${file}`;

const files = new Map([...TAROT_CARD_FILENAMES].map(([name, file]) => [name.toLowerCase(), file]));

/** Finds a card's picture by its English name, in upper or lower case. An unknown card shows its back. */
export const getTarotCardImageUrl = (name: string) => {
  const file = files.get(name.trim().toLowerCase());
  return getPictureUrl(file ? `tarot-cards/${encodeURIComponent(file)}` : 'tarot-cards.png');
};
