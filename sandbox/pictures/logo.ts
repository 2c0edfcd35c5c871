/*
 * Composes a brand's logo from two rings of petals on a pale disc, with choices drawn from a
 * generator seeded by the brand's id.
 */
import type { Brand } from '../world/catalogue/types';
import { pick, seededRandom } from '../world/random';
import { lighter, mix } from './colors';

const petals = (count: number, color: string, shape: string) =>
  Array.from(
    { length: count },
    (_, index) => `<path d="${shape}" fill="${color}" transform="rotate(${(index * 360) / count} 100 100)"/>`,
  ).join('');

/** Draws a different logo for each brand, 200 by 200: petals in the brand's colour, whose number and form depend on its id. */
export const logo = ({ id, color }: Brand) => {
  // Each call takes the next number, so adding, removing or reordering calls changes existing
  // logos.
  const chance = seededRandom(id * 31);
  const second = mix(lighter(color, 0.35), pick(['#ffb812', '#5ad0c0', '#ff8f6b', '#8fb8ff'], chance()), 0.45);
  const shapes = [
    'M100 100C74 78 78 44 100 24c22 20 26 54 0 76z',
    'M100 100c-34-8-40-44-20-70 30 6 42 40 20 70z',
    'M100 94c-16-16-16-42 0-62 16 20 16 46 0 62z',
    'M92 96V36a8 8 0 0116 0v60z',
  ];
  const heart = pick(
    [
      `<circle cx="100" cy="100" r="15" fill="#fff"/>`,
      `<circle cx="100" cy="100" r="20" fill="${color}"/><path d="M100 90v20M90 100h20" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`,
      '',
    ],
    chance(),
  );
  const count = pick([3, 4, 5, 6, 8], chance());
  const shape = pick(shapes, chance());
  // The front ring is turned by half a step, so its petals fall between those behind. With a count
  // of 4, petals are 90 degrees apart and the turn is 180 / 4 = 45.
  return `<rect width="200" height="200" fill="#fff"/><circle cx="100" cy="100" r="88" fill="${lighter(color, 0.88)}"/>${petals(count, second, shape)}<g transform="rotate(${180 / count} 100 100)">${petals(count, color, shape)}</g>${heart}`;
};
