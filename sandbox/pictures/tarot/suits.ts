/*
 * Holds what the number cards of the four suits are made of: a symbol, a landscape and the places
 * for the symbols. Symbols are finished strings, built once when the module loads, while
 * landscapes are functions that shift colors and objects with the card's value. Symbols are
 * centered on (0, 0), so a place can serve directly as their translation.
 */
import { darker, lighter } from '../colors';
import { cloud, GOLD, ground, moon, peaks, sky, star, sun, times } from './shapes';

/**
 * These names are the keys of both records below, so a new suit doesn't compile until it has a
 * symbol and a landscape.
 */
export type Suit = 'Cups' | 'Pentacles' | 'Swords' | 'Wands';

/** The symbol of each suit, about 60 units high, with its middle at (0, 0). */
export const symbols: Record<Suit, string> = {
  Cups: `<path d="M-20-28h40c2 24-6 36-16 39v9l12 8v4h-32v-4l12-8v-9c-10-3-18-15-16-39z" fill="${GOLD}"/><path d="M-20-28h40l-1 8h-38z" fill="#3f9bd8"/><path d="M-13-14q2 14 10 20" stroke="#fff" stroke-opacity=".7" stroke-width="4" stroke-linecap="round" fill="none"/>`,
  Pentacles: `<circle r="28" fill="${GOLD}"/><circle r="28" fill="none" stroke="#c8912c" stroke-width="4"/>${star(0, 0, 21, '#a56a17')}${star(0, 0, 12, GOLD)}`,
  Swords:
    `<path d="M-5-22L0-34l5 12v36H-5z" fill="#e6edf6"/><path d="M0-34l5 12v36H0z" fill="#a9b8cc"/><path d="M-14 12h28v6h-28z" fill="${GOLD}"/><path d="M-3 18h6v12h-6z" fill="#7a3f2c"/><circle cy="32" r="4.5" fill="${GOLD}"/>`.replace(
      '4.5',
      '4.5',
    ),
  Wands: `<path d="M-5 32L-4-30q4-6 8 0l1 62z" fill="#8a5a32"/><path d="M-2 28V-26" stroke="#b98452" stroke-width="3"/><path d="M4-18q14-12 16 2-8 6-16 4zM-4-4q-16-10-16 4 8 6 16 2zM4 12q14-8 15 4-8 4-15 2z" fill="#6fae4a"/>`,
};

/** The background of each suit: sea, garden, wind or desert. It changes with the card's value. */
export const suitLandscapes: Record<Suit, (value: number) => string> = {
  // The moon moves 10 units to the right per value, from x = 30 for 1 to 120 for 10. The arcs of
  // each wave add up to the card's width (46 + 46 + 46 + 48 = 186), and each wave reaches down to
  // 234, so the later ones overlap the earlier ones without gaps.
  Cups: (value) =>
    `${sky(darker('#8fd4ee', value * 0.045), '#e4f7fb')}${moon(20 + value * 10, 26, 11)}<path d="M0 170q23-14 46 0t46 0 46 0 48 0v64H0z" fill="#4aa3d2"/><path d="M0 192q23-14 46 0t46 0 46 0 48 0v42H0z" fill="#2f7fb5"/><path d="M0 214q23-12 46 0t46 0 46 0 48 0v20H0z" fill="#24679a"/>`,
  // One flower per value. The remainders scatter them the same way each time and keep them on the
  // card, with x from 12 to 175 and y from 206 to 225. The flower with index 4 stands at 12 + 188
  // % 164 = 36 and 206 + 44 % 20 = 210.
  Pentacles: (value) =>
    `${sky(lighter('#f2c94c', 0.3 + value * 0.04), '#fdf8e2')}<path d="M0 182q40-50 92-12 50-40 94-6v70H0z" fill="#8fbf6a"/>${ground('#5f9455', 192)}${times(value, (index) => `<circle cx="${12 + ((index * 47) % 164)}" cy="${206 + ((index * 11) % 20)}" r="4" fill="#f6b73c"/>`)}`,
  // The peaks have a straight base at 212. The ground has to follow them to hide it.
  Swords: (value) =>
    `${sky(darker('#9fa9c9', value * 0.05), '#e6e9f3')}${cloud(34, 40, 0.9, '#f4f6fb')}${cloud(150, 70 - value * 2, 0.8, '#d8deec')}${peaks('#7d89ab', 204)}${ground('#5c6788', 208)}`,
  // The sun moves 12 units per value. For 10 it is at x = 148 and its rays end near 167, still
  // inside the width of 186.
  Wands: (value) =>
    `${sky(lighter('#f08a4b', value * 0.05), '#fdeccb')}${sun(28 + value * 12, 34, 11, '#f7b13c')}<path d="M10 196l44-58 44 58zM84 196l32-42 32 42z" fill="#d9a05a"/><path d="M54 138l44 58H74zM116 154l32 42h-18z" fill="#b97f3f"/>${ground('#e2b56c', 194)}`,
};

/**
 * The middle of one symbol, in the card's units; the card's own middle is (93, 117). Each list
 * below has as many places as its key says, and only the keys 2 to 10 exist. For 8 the rows are
 * just 54 apart, less than the height of a full-size symbol.
 */
type Place = [x: number, y: number];

/** The positions of the symbols on a card, by their number. */
export const PLACES: Record<number, Place[]> = {
  2: [
    [56, 117],
    [130, 117],
  ],
  3: [
    [93, 62],
    [52, 150],
    [134, 150],
  ],
  4: [
    [54, 68],
    [132, 68],
    [54, 160],
    [132, 160],
  ],
  5: [
    [48, 56],
    [138, 56],
    [93, 114],
    [48, 172],
    [138, 172],
  ],
  6: [
    [54, 48],
    [132, 48],
    [54, 117],
    [132, 117],
    [54, 186],
    [132, 186],
  ],
  7: [
    [44, 46],
    [93, 46],
    [142, 46],
    [93, 114],
    [44, 182],
    [93, 182],
    [142, 182],
  ],
  8: [
    [54, 36],
    [132, 36],
    [54, 90],
    [132, 90],
    [54, 144],
    [132, 144],
    [54, 198],
    [132, 198],
  ],
  9: [
    [40, 44],
    [93, 44],
    [146, 44],
    [40, 117],
    [93, 117],
    [146, 117],
    [40, 190],
    [93, 190],
    [146, 190],
  ],
  10: [
    [40, 34],
    [93, 34],
    [146, 34],
    [62, 88],
    [124, 88],
    [62, 146],
    [124, 146],
    [40, 200],
    [93, 200],
    [146, 200],
  ],
};
