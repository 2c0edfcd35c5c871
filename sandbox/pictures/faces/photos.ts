/*
 * Assigns a drawing function to each file name of the example photos. A picture is described by a
 * `Look`, mostly a person from `PEOPLE` with some fields replaced, so the pictures before and
 * after a transform share whatever isn't overridden. At the end the looks are turned into calls of
 * `portrait`, while the babies and the twin pets use functions of their own. Spreads come first in
 * these objects because later keys win: a field placed before the person would be overwritten by
 * that person's value.
 */
import { HAIRSTYLES } from '../../../src/mini-apps/face-scanner/api/hairstyles';
import { baby, type Look, pet, portrait } from './portrait';

/** The people in the examples. The same person is shown before and after a transform. */
const PEOPLE = {
  mali: { cut: 'side_part', hair: '#2b2320', skin: '#f0c8a4', wears: 'tee', color: '#7fb2d9', ground: '#c5dbea' },
  nok: { cut: 'straight_long', hair: '#4a3328', skin: '#e4b48c', wears: 'collar', color: '#e39ab0', ground: '#ecd6cd' },
  dewi: { cut: 'lob', hair: '#1f2430', skin: '#d9a075', wears: 'tee', color: '#8fc3a0', ground: '#d7e4d2' },
  chai: {
    cut: 'crop',
    hair: '#2b2320',
    skin: '#e0ac82',
    wears: 'tee',
    color: '#6f8fb0',
    ground: '#cfd8e2',
    isMan: true,
  },
  budi: {
    cut: 'quiff',
    hair: '#1f2430',
    skin: '#c98f63',
    wears: 'collar',
    color: '#8a9a6a',
    ground: '#dcd9c8',
    isMan: true,
  },
} satisfies Record<string, Look>;

/**
 * `satisfies` keeps the names of the people, so a misspelt one here doesn't compile. Several
 * pictures use these very objects and others copy from them, so a change to one person shows up in
 * all of that person's pictures, before and after alike. That is what keeps the pairs matching.
 */
const { mali, nok, dewi, chai, budi } = PEOPLE;

/**
 * Hair colours repeat after four styles and walls after five, so a combination returns only after
 * 20: index 5 has the second hair colour with the first wall, and index 20 has the first of both
 * again.
 */
const HAIR_COLORS = ['#3a2a24', '#5a3a28', '#2a2a35', '#7a4f34'];
/**
 * The lengths 4 and 5 are written out where the lists are used. A longer list needs a new divisor
 * there, or its added colours never appear; a shorter one would give `undefined`.
 */
const WALLS = ['#e8d5cc', '#cfdfe8', '#dbe4cf', '#e3d4e6', '#efe2c3'];

/**
 * One picture for each hairstyle, all of the same person, so that the cut is what differs most.
 * `replace` with a string changes the first underscore only: `curtain_bangs` becomes
 * `hair-curtain-bangs`, while a second underscore would stay in the name. The colours depend on
 * the position in `HAIRSTYLES`, so a style inserted in the middle gives new colours to those after
 * it.
 */
const hairLooks = Object.fromEntries(
  HAIRSTYLES.map((cut, index): [string, Look] => [
    `hair-${cut.replace('_', '-')}`,
    { ...mali, cut, hair: HAIR_COLORS[index % 4], ground: WALLS[index % 5] },
  ]),
);

/**
 * Spread after a person, this replaces the skin: `dewi` goes from `#d9a075` to `#fbdcc6` but keeps
 * her cut, hair and clothes. In the other order her own skin would win. The `anime-style` entries
 * have no person beneath and set the cut, hair and colours themselves; they leave out `wears`,
 * which `Look` therefore has to allow.
 */
const anime = { isDrawn: true, skin: '#fbdcc6' };

/** By file name. */
const looks: Record<string, Look> = {
  ...hairLooks,
  'hair-input-1': mali,
  'hair-output-baby-bangs': { ...mali, cut: 'baby_bangs' },
  'hair-input-2': nok,
  'hair-output-spiral-perm': { ...nok, cut: 'spiral_perm' },

  'anime-input-1': dewi,
  'anime-output-ghibli': { ...dewi, ...anime, ground: '#8fd0f0', behind: 'clouds' },
  'anime-input-2': chai,
  'anime-output-skyglow': { ...chai, ...anime, ground: '#f4a3c0', behind: 'stars' },
  'anime-style-ghibli': {
    ...anime,
    cut: 'bob',
    hair: '#6b4530',
    color: '#c9553f',
    ground: '#8fd0f0',
    behind: 'clouds',
  },
  'anime-style-skyglow': {
    ...anime,
    cut: 'soft_wave',
    hair: '#5a4a8a',
    color: '#f5efff',
    ground: '#f08fb5',
    behind: 'stars',
  },
  'anime-style-shonen': {
    ...anime,
    cut: 'spikes',
    hair: '#e8a23a',
    color: '#d8602f',
    ground: '#4a86d8',
    behind: 'speed',
  },
  'anime-style-shojo': {
    ...anime,
    cut: 'spiral_perm',
    hair: '#e3b36a',
    color: '#f2a3c4',
    ground: '#fbcfe0',
    behind: 'petals',
    extras: ['flower'],
  },
  'anime-style-chibi': {
    ...anime,
    cut: 'braids',
    hair: '#e0628f',
    color: '#7be0d6',
    ground: '#fff0a8',
    behind: 'stars',
    extras: ['flower'],
  },
  'anime-style-90s': {
    ...anime,
    cut: 'feather_cut',
    hair: '#3f6ad0',
    color: '#f4f4f4',
    ground: '#b79ae0',
    behind: 'stripes',
  },
  'anime-style-modern': {
    ...anime,
    cut: 'hime_cut',
    hair: '#3a3550',
    color: '#20242e',
    ground: '#7fd6d0',
    behind: 'lights',
    extras: ['headphones'],
  },

  'kpop-input-1': nok,
  'kpop-output-1': {
    ...nok,
    cut: 'wolf_cut',
    hair: '#c95fa8',
    wears: 'jacket',
    color: '#7a5fd0',
    ground: '#5a4ab8',
    behind: 'lights',
    extras: ['tinsel'],
  },
  'kpop-input-2': budi,
  'kpop-output-2': {
    ...budi,
    cut: 'spikes',
    hair: '#b8c4e0',
    wears: 'jacket',
    color: '#c9a23f',
    ground: '#3f5aa8',
    behind: 'lights',
    extras: ['mic'],
  },

  'thai-era-input-1': dewi,
  'thai-era-output-2000s': {
    ...dewi,
    cut: 'layer_cut',
    hair: '#8a5a3a',
    wears: 'denim',
    ground: '#f0a8c8',
    behind: 'stripes',
  },
  'thai-era-input-2': mali,
  'thai-era-output-80s': {
    ...mali,
    cut: 'afro',
    hair: '#4a3328',
    wears: 'jacket',
    color: '#e0529a',
    ground: '#7a6ae0',
    behind: 'blocks',
  },
  'thai-era-1960s': {
    ...mali,
    cut: 'beehive',
    wears: 'collar',
    color: '#f2b04a',
    ground: '#a8d0c0',
    extras: ['pearls'],
  },
  'thai-era-1970s': {
    ...dewi,
    cut: 'feather_cut',
    hair: '#6b4530',
    color: '#c9753a',
    ground: '#e8c07a',
    behind: 'blocks',
    extras: ['band', 'shades'],
  },
  'thai-era-1980s': { ...nok, cut: 'afro', wears: 'jacket', color: '#e0529a', ground: '#7a6ae0', behind: 'stripes' },
  'thai-era-1990s': { ...mali, cut: 'bob', wears: 'denim', ground: '#8fb8a0', behind: 'blocks' },
  'thai-era-2000s': { ...nok, cut: 'layer_cut', hair: '#9a6a44', wears: 'denim', ground: '#f0a8c8', behind: 'stars' },
  'thai-era-2010s': {
    ...dewi,
    cut: 'soft_wave',
    hair: '#7a5038',
    color: '#e8e4de',
    ground: '#cfd4d8',
    extras: ['glasses'],
  },

  'bridal-input-1': mali,
  'bridal-output-western': {
    ...mali,
    cut: 'half_up',
    wears: 'gown',
    ground: '#e8d8ea',
    behind: 'petals',
    extras: ['veil'],
  },
  'bridal-input-2': dewi,
  'bridal-output-thai': {
    ...dewi,
    cut: 'messy_bun',
    wears: 'silk',
    color: '#a83f5a',
    ground: '#f0d59a',
    extras: ['flower'],
  },
  'bridal-style-thai': {
    ...mali,
    cut: 'messy_bun',
    wears: 'silk',
    color: '#b8456a',
    ground: '#f0d59a',
    extras: ['flower', 'pearls'],
  },
  'bridal-style-western': { ...nok, cut: 'soft_wave', wears: 'gown', ground: '#dfe3ee', extras: ['veil'] },
  'bridal-style-korean': {
    ...mali,
    cut: 'ponytail',
    wears: 'hanbok',
    color: '#8fc9d8',
    ground: '#e6ead6',
    behind: 'petals',
  },
  'bridal-style-beach': {
    ...dewi,
    cut: 'soft_wave',
    wears: 'gown',
    ground: '#a8dcf0',
    behind: 'sea',
    extras: ['flower'],
  },
  'bridal-style-chinese': {
    ...nok,
    cut: 'messy_bun',
    wears: 'mandarin',
    color: '#c9303a',
    ground: '#f2c08a',
    extras: ['flower'],
  },
  'bridal-style-glamorous': {
    ...mali,
    cut: 'korean_perm',
    wears: 'gown',
    ground: '#b8a0d8',
    behind: 'lights',
    extras: ['crown'],
  },
  'groom-style-thai': { ...chai, wears: 'raj', ground: '#f0d59a' },
  'groom-style-classic': { ...budi, wears: 'tuxedo', ground: '#dfe3ee' },
  'groom-style-modern': { ...chai, cut: 'quiff', wears: 'suit', color: '#8a93a8', ground: '#e6ead6' },
  'groom-style-beach': { ...budi, wears: 'flowers', color: '#7fc4d8', ground: '#a8dcf0', behind: 'sea' },
  'groom-style-chinese': { ...chai, wears: 'mandarin', color: '#a82a34', ground: '#f2c08a' },
  'groom-style-glamorous': { ...budi, wears: 'suit', color: '#5a3f8a', ground: '#b8a0d8', behind: 'lights' },

  'future-self-input': nok,
  'future-self-output': { ...nok, isOld: true },
  'future-self-input-male': chai,
  'future-self-output-male': { ...chai, isOld: true },

  'gender-swap-input-female': mali,
  'gender-swap-output-male': { ...mali, cut: 'crop', isMan: true, extras: ['beard'] },
  'gender-swap-input': budi,
  'gender-swap-output': { ...budi, cut: 'soft_wave', isMan: false },

  'passport-input-1': { ...chai, ground: '#a8c79a', behind: 'blocks' },
  'passport-output-1': { ...chai, wears: 'suit', color: '#2f3a52', ground: '#a9d3f2' },

  'pet-twin-input-1': budi,
  'pet-twin-input-2': mali,
  'baby-input-mom': nok,
  'baby-input-dad': chai,
  'skin-comparison-input-a': { ...dewi, wears: 'towel' },
  'skin-comparison-input-b': { ...mali, wears: 'towel' },
};

/**
 * The values are functions, so building this table draws nothing; a picture is made when its entry
 * is called, and again on each further call. Each arrow function keeps the `look` of its own
 * entry. The four names below the spread don't occur in `looks`; if one did, the later entry would
 * replace the portrait without an error. A new portrait needs just an entry in `looks`, and
 * anything drawn in another way belongs here.
 */
export const photos: Record<string, () => string> = {
  ...Object.fromEntries(Object.entries(looks).map(([name, look]) => [name, () => portrait(look)])),
  'baby-output-boy': () => baby('#7fb2e8', false),
  'baby-output-girl': () => baby('#f2a3c0', true),
  'pet-twin-output-dog-1': () => pet('dog'),
  'pet-twin-output-cat-1': () => pet('cat'),
};
