/*
 * Draws the figure for a court card as a piece of SVG, to be laid over a landscape. `court` looks
 * up the colours of the suit and then runs the one drawing that belongs to the rank. Each drawing
 * joins its surroundings, the figure and last the sign of the suit, which therefore lies on top of
 * the hands. Figure and sign are placed separately, so moving one means moving the other.
 */
import { crown, GOLD, person } from './shapes';
import { type Suit, symbols } from './suits';

export type Rank = 'Page' | 'Knight' | 'Queen' | 'King';

/**
 * The knight wears grey and shows this colour only on his plume and tunic; the other ranks wear it
 * as their robe.
 */
const ROBES: Record<Suit, string> = { Cups: '#3a6fb8', Pentacles: '#4d8a4f', Swords: '#6b5a96', Wands: '#d0532f' };
const HAIR: Record<Suit, string> = { Cups: '#e0b04a', Pentacles: '#2b2320', Swords: '#6b4a35', Wands: '#b8522a' };

/**
 * Both paths are shifted by 96 150, and the hooves at y 84 so come down to y 234, the lower edge
 * of the picture. `color` fills the body only; rein and tail keep their brown.
 */
const horse = (color: string) =>
  `<path transform="translate(96 150)" d="M-62 84v-40q-6-34 30-34h44l22-40 6 10 22 12 4 12-8 4-16-6-8 18 2 64H20l-2-32h-40l-6 32z" fill="${color}"/><path transform="translate(96 150)" d="M30-26L8 12l10 2zM-60 30q-22 10-18 46" stroke="#3a2a26" stroke-width="7" fill="none"/>`;

/** A page, a knight, a queen or a king, with the symbol of the suit. */
export const court = (rank: Rank, suit: Suit) => {
  const [robe, hair] = [ROBES[suit], HAIR[suit]];
  // The shift stands before the scale, so `x` and `y` are not scaled and a sign can change its
  // size without leaving its place.
  const sign = (x: number, y: number, scale: number) =>
    `<g transform="translate(${x} ${y}) scale(${scale})">${symbols[suit]}</g>`;
  // Functions rather than strings, so that only the figure asked for is put together.
  const figures: Record<Rank, () => string> = {
    // The sign is fitted to the raised hand: 78 + 32 × 1.6 is about 129 and 216 - 62 × 1.6 about
    // 117, and the sign at 134 96 sits a little above that point. Other values for `x`, `y`,
    // `scale` or `right` need another place for the sign.
    Page: () =>
      `${person({ x: 78, y: 216, scale: 1.6, robe, hair, right: [32, -62], left: [-18, -34], wears: `<path d="M-14-90q2-14 18-12 12 2 12 10-16-4-30 2z" fill="${GOLD}"/><path d="M10-100q12-12 20-8-6 12-18 12z" fill="#fff"/><path d="M-10-30h20v30H-10z" fill="#fff" opacity=".25"/>` })}${sign(134, 96, 1)}`,
    // The horse goes first so that the rider covers its back. Its colour is looked up by suit
    // right here, and a new suit would need an entry in this list too.
    Knight: () =>
      `${horse({ Cups: '#ffffff', Pentacles: '#4a3328', Swords: '#dfe4ee', Wands: '#b8703a' }[suit])}${person({ x: 84, y: 176, scale: 1.2, robe: '#aab4c4', hair, right: [38, -70], wears: `<path d="M-12-78v-12q0-14 12-14t12 14v12h-6v-10H-6v10z" fill="#d5dce6"/><path d="M0-104q-4-18-22-14 2 10 16 16z" fill="${robe}"/><path d="M-15-70h30l6 44h-42z" fill="${robe}"/>` })}${sign(134, 66, 0.85)}`,
    // Both hands meet in front of the body, at about 78 and 108 across and y 159, and the sign at
    // 93 160 lies between them. The edge of the throne is a second path left open at the bottom,
    // so no line is drawn along the ground.
    Queen: () =>
      `<path d="M44 226V92q49-60 98 0v134z" fill="#f4ead2"/><path d="M44 226V92q49-60 98 0v134" fill="none" stroke="${GOLD}" stroke-width="5"/>${person({ x: 93, y: 222, scale: 1.5, robe, hair, left: [-10, -42], right: [10, -42], behind: `<path d="M0-104c-26 0-20 40-30 84h60c-10-44-4-84-30-84z" fill="#fff" opacity=".9"/>`, wears: crown() })}${sign(93, 160, 0.85)}`,
    // The crown is moved by 16 and then enlarged by 1.2, which leaves the height -96 where it was:
    // (-96 + 16) × 1.2 is -96 again. So it grows around that height instead of rising off the
    // head. The beard takes the hair colour of the suit.
    King: () =>
      `<path d="M38 226V62h110v164z" fill="#7d5a3c"/><path d="M38 62l14-22 14 22zM120 62l14-22 14 22z" fill="${GOLD}"/><path d="M50 76h86v150H50z" fill="#a5794f"/>${person({ x: 93, y: 224, scale: 1.56, robe, hair, left: [-32, -48], right: [32, -56], behind: `<path d="M-20-70h40l14 70h-68z" fill="#fff"/>`, wears: `<path d="M-9-84q0 28 9 34 9-6 9-34-9 8-18 0z" fill="${hair}"/><g transform="scale(1.2) translate(0 16)">${crown()}</g>` })}${sign(146, 122, 0.9)}`,
  };
  return figures[rank]();
};
