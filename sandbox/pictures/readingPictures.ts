/*
 * Answers two routes below /cdn with the pictures of the readings. One hands the file name to the
 * deck as it is, and the other looks in things for the name without .png. The entries of things
 * return bare shapes for a 200 by 200 box, which svg wraps, while the deck's results go out as
 * they come. Each picture is joined from back to front, so the order within a string decides what
 * covers what.
 */
import { file, notFound } from '../http/responses';
import { route } from '../http/router';
import { deck } from './tarot/deck';
import { cloud, GOLD, SKIN, star, times } from './tarot/shapes';

/**
 * The ellipse is 12 percent as tall as it is wide: a width of 62 gives a vertical radius of 7.44.
 * Pictures put it first, so that the object covers it.
 */
const shadow = (width: number, y = 184) =>
  `<ellipse cx="100" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="#2b1f5c" opacity=".12"/>`;

/**
 * Each triple becomes one gold star, and only place and size differ. No triples give an empty
 * string.
 */
const sparkles = (...places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => star(x, y, size, GOLD, 4, 0.3)).join('');

/** The back of a card, 70 by 100, with its middle at (0, 0). */
const back = (color = '#7a4fd0') =>
  `<rect x="-35" y="-50" width="70" height="100" rx="8" fill="#fff8e6"/><rect x="-30" y="-45" width="60" height="90" rx="5" fill="${color}"/><rect x="-25" y="-40" width="50" height="80" rx="4" fill="none" stroke="${GOLD}" stroke-width="2"/><circle r="15" fill="none" stroke="${GOLD}" stroke-width="2"/>${star(0, 0, 12, GOLD, 8, 0.45)}${star(0, -28, 5)}${star(0, 28, 5)}`;

/**
 * Turns and scales the card around its own middle, which works because back is drawn around (0,
 * 0). A scale of 1.25 makes it 87.5 by 125. An undefined colour gives the default purple of back.
 */
const laid = (x: number, y: number, turn: number, color?: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${back(color)}</g>`;

/**
 * Petals grow from one shared point, (100, 142), and lean left for a negative turn and right for a
 * positive one. The tip lies length units away, so an upright petal of 102 ends at y 40. The
 * length has to be positive: the minus signs are written in front of the numbers, and a negative
 * one would give a double minus, which breaks the path.
 */
const petal = (turn: number, color: string, length = 66) =>
  `<path transform="translate(100 142) rotate(${turn})" d="M0 0C-24-${length * 0.45} -16-${length * 0.85} 0-${length} 16-${length * 0.85} 24-${length * 0.45} 0 0z" fill="${color}"/>`;

/**
 * The path has its own origin, and (x, y) only shifts it. In the fan of cards it is added after
 * them, so it lies on top.
 */
const hand = (x: number, y: number) =>
  `<path transform="translate(${x} ${y})" d="M-34 46q-8-26-2-38 10 2 14 12l2-34q6-6 11 0l2 22 2-28q6-6 11 0l1 28 5-22q7-4 10 3l-3 26 8-10q8-1 8 6-6 24-20 36z" fill="${SKIN}"/>`;

/** Pictures for the texts of a reading, 200 by 200 each. They have no background, as the page has its own. */
const things: Record<string, () => string> = {
  'magic-ball': () =>
    `${shadow(62)}<path d="M46 158h108l14 22q-68 16-136 0z" fill="#8a5a32"/><path d="M52 152h96l6 12H46z" fill="${GOLD}"/><defs><radialGradient id="glass" cx=".38" cy=".3"><stop offset="0" stop-color="#e9dcff"/><stop offset=".5" stop-color="#a57bf2"/><stop offset="1" stop-color="#5a35b0"/></radialGradient></defs><circle cx="100" cy="92" r="68" fill="url(#glass)"/><path d="M46 104q28-20 54 0t54-4q-6 46-54 52-46-4-54-48z" fill="#fff" opacity=".2"/>${star(104, 88, 22, '#fff3c4', 4, 0.3)}${star(74, 112, 10, '#fff', 4, 0.3)}${star(132, 118, 9, '#fff', 4, 0.3)}<path d="M54 70q10-24 34-32" stroke="#fff" stroke-opacity=".8" stroke-width="8" stroke-linecap="round" fill="none"/>${sparkles([24, 40, 12], [176, 36, 15], [180, 140, 9])}`,
  // The petals come in mirrored pairs from the outside in, at 78, 52 and 27 degrees, followed by
  // the upright one. Painted in that order, the inner petals lie over the outer ones. Their
  // lengths grow from 84 to 102 on the way, so the middle stands highest.
  lotus: () =>
    `${shadow(70, 176)}${[-78, 78].map((turn) => petal(turn, '#f9c6dc', 84)).join('')}${[-52, 52].map((turn) => petal(turn, '#f59cc2', 92)).join('')}${[-27, 27].map((turn) => petal(turn, '#f07fb0', 98)).join('')}${petal(0, '#fbb7d2', 102)}<path d="M22 146q78 44 156 0-30 34-78 34t-78-34z" fill="#6fae6a"/>${sparkles([40, 44, 11], [164, 50, 13], [100, 22, 10])}`,
  'tarot-cards': () =>
    `${shadow(60)}${laid(64, 104, -18, '#4d7fd8', 1.15)}${laid(136, 104, 18, '#d9548f', 1.15)}${laid(100, 96, 0, undefined, 1.25)}`,
  'cracked-fortune-cookie': () =>
    `${shadow(68, 170)}<path d="M18 116q10-66 76-62l-14 34 12 18-16 46q-46 6-58-36z" fill="#eab565"/><path d="M182 116q-10-66-76-62l8 34-14 18 22 46q50 8 60-36z" fill="#eab565"/><path d="M30 112q10-40 50-44M170 112q-10-40-46-44" stroke="#fbdc9f" stroke-width="9" stroke-linecap="round" fill="none"/><path d="M76 152l16-46-12-18 14-34-4 34 14 18-10 46zM122 152l-22-46 14-18-8-34" fill="#b87a2e"/><path d="M50 118l98-24 8 26-98 24z" fill="#fff"/><path d="M66 124l60-15M70 135l74-18" stroke="#9aa9bb" stroke-width="4" stroke-linecap="round"/>${sparkles([100, 26, 13], [40, 36, 8], [164, 34, 9])}`,
  'choose-tarot-cards': () =>
    `<g transform="translate(22 22) scale(.78)">${[-36, -18, 0, 18, 36].map((turn, index) => `<g transform="rotate(${turn} 100 210)">${laid(100, index === 3 ? 58 : 78, 0, ['#4d7fd8', '#3fa58a', '#d9548f', undefined, '#e08a3c'][index])}</g>`).join('')}${hand(118, 148)}</g>${sparkles([40, 24, 9], [176, 30, 11])}`,
  'four-leaf-clover': () =>
    `${shadow(48)}<path d="M100 96q6 50 34 84" stroke="#3f8a4a" stroke-width="9" stroke-linecap="round" fill="none"/>${times(4, (index) => `<g transform="rotate(${index * 90 + 45} 100 92)"><path d="M100 92C62 74 60 26 84 26q12 0 16 13 4-13 16-13c24 0 22 48-16 66z" fill="${index % 2 ? '#5fbf63' : '#4cab55'}"/><path d="M100 84V52" stroke="#c9f0c4" stroke-width="4" stroke-linecap="round"/></g>`)}${sparkles([176, 46, 11], [22, 140, 9])}`,
  'tarot-cards-four': () =>
    `${shadow(74, 186)}${laid(52, 108, -24, '#4d7fd8')}${laid(84, 96, -8, '#3fa58a')}${laid(117, 96, 8, '#d9548f')}${laid(149, 108, 24)}${sparkles([100, 24, 12], [24, 42, 8], [176, 42, 8])}`,
  'scroll-paper': () =>
    `${shadow(56)}<path d="M48 36h104v128H48z" fill="#fdeec8"/><path d="M36 22h128a14 14 0 010 28H36a14 14 0 010-28zM36 150h128a14 14 0 010 28H36a14 14 0 010-28z" fill="#f0cf8a"/><circle cx="36" cy="36" r="8" fill="#c99a4a"/><circle cx="164" cy="164" r="8" fill="#c99a4a"/><path d="M66 70h68M66 88h58M66 106h68M66 124h40" stroke="#c99a4a" stroke-width="6" stroke-linecap="round"/><circle cx="130" cy="130" r="13" fill="#d9445a"/>${star(130, 130, 8, '#ffd9de')}`,
  // The handle is painted before the glass, which hides its upper end: it starts at (120, 122),
  // about 52 from the centre of a lens with radius 58. The star has to follow the glass to be
  // seen.
  magnifier: () =>
    `${shadow(56)}<path d="M120 122l46 46" stroke="#7a4fd0" stroke-width="22" stroke-linecap="round"/><circle cx="84" cy="84" r="58" fill="#d9efff"/><circle cx="84" cy="84" r="58" fill="none" stroke="${GOLD}" stroke-width="12"/>${star(84, 86, 30, '#9a6cf0', 5, 0.45)}<path d="M46 76q6-22 26-30" stroke="#fff" stroke-width="8" stroke-linecap="round" fill="none"/>${sparkles([168, 50, 12])}`,
  // The dark disc has a radius of 56 against 64 for the bright one, and is shifted 8 to the right
  // and 4 up. That leaves a bright crescent, about 17 wide at the lower left and gone at the upper
  // right.
  eclipse: () =>
    `${star(100, 100, 92, '#ffb93c', 20, 0.8)}<circle cx="100" cy="100" r="64" fill="#ffe08a"/><circle cx="108" cy="96" r="56" fill="#2b2460"/><circle cx="92" cy="78" r="8" fill="#40388a"/><circle cx="126" cy="112" r="12" fill="#40388a"/><circle cx="98" cy="122" r="6" fill="#40388a"/>${star(122, 76, 7, '#fff', 4, 0.3)}`,
  // The twelve marks are 30 degrees apart, and those at the quarters are longer and thicker: index
  // 3 is at 90 degrees, 14 long and 6 wide, while index 4 is at 120 degrees, 8 long and 3 wide.
  // The two halves of the needle share a group, so they turn together.
  compas: () =>
    `${shadow(56)}<circle cx="100" cy="100" r="78" fill="#c8912c"/><circle cx="100" cy="100" r="64" fill="#fff8e6"/>${times(12, (index) => `<path d="M100 42v${index % 3 ? 8 : 14}" stroke="#7a5136" stroke-width="${index % 3 ? 3 : 6}" transform="rotate(${index * 30} 100 100)"/>`)}<g transform="rotate(32 100 100)"><path d="M100 50l14 50H86z" fill="#e2455c"/><path d="M100 150l14-50H86z" fill="#5a7fc4"/></g><circle cx="100" cy="100" r="8" fill="${GOLD}"/><path d="M92 8h16v16H92z" fill="#c8912c"/>`,
  'message-in-the-bottle': () =>
    `<path d="M8 150q23-16 46 0t46 0 46 0 46 0v18q-92 34-184 0z" fill="#4aa3d2"/><g transform="rotate(-24 100 100)"><path d="M40 74h86q16 0 24 12h26v28h-26q-8 12-24 12H40q-14 0-14-14V88q0-14 14-14z" fill="#bfeadf"/><path d="M172 88h20v24h-20z" fill="#b07a4a"/><rect x="46" y="86" width="70" height="28" rx="6" fill="#fdeec8"/><path d="M56 95h44M56 104h32" stroke="#c99a4a" stroke-width="4" stroke-linecap="round"/><path d="M40 82h74" stroke="#fff" stroke-opacity=".8" stroke-width="5" stroke-linecap="round"/></g><path d="M8 160q23-14 46 0t46 0 46 0 46 0v10q-92 30-184 0z" fill="#2f86bd"/>${sparkles([36, 40, 10], [156, 24, 9])}`,
  // Each entry holds x, y, colour and number of studs. The studs set the width, 32 each plus 5, so
  // two make 69 and one makes 37. The lower blocks have to come first, because a block painted
  // later covers the studs that reach into it. Number is needed for the types, as the entries mix
  // strings and numbers.
  lego: () =>
    `${shadow(70)}${[
      [30, 128, '#338bff', 2],
      [102, 128, '#f2b134', 2],
      [66, 82, '#e2557a', 2],
      [84, 36, '#57b86b', 1],
    ]
      .map(
        ([x, y, color, studs]) =>
          `<g transform="translate(${x} ${y})" fill="${color}">${times(Number(studs), (index) => `<rect x="${10 + index * 30}" y="-9" width="19" height="12" rx="3"/>`)}<rect width="${Number(studs) * 32 + 5}" height="45" rx="5"/><path d="M6 8h${Number(studs) * 32 - 8}" stroke="#fff" stroke-opacity=".45" stroke-width="5" stroke-linecap="round"/></g>`,
      )
      .join('')}`,
  'love-chat': () =>
    `<path d="M20 30h112q14 0 14 14v56q0 14-14 14H62l-30 24v-24H20Q6 114 6 100V44q0-14 14-14z" fill="#f97ba4"/><path d="M76 98C46 78 40 64 46 54c6-11 23-11 30 4 7-15 24-15 30-4 6 10 0 24-30 44z" fill="#fff"/><path d="M96 92h82q14 0 14 14v40q0 14-14 14h-8v20l-24-20H96q-14 0-14-14v-40q0-14 14-14z" fill="#8f6cf0"/><circle cx="112" cy="126" r="7" fill="#fff"/><circle cx="137" cy="126" r="7" fill="#fff"/><circle cx="162" cy="126" r="7" fill="#fff"/>`,
  // The rings are full discs, so they go from the largest to the smallest; otherwise the big one
  // would hide the rest. The radii 74, 56, 38 and 19 leave bands of 18, 18 and 19.
  target: () =>
    `${shadow(52)}<path d="M58 160l-14 24M142 160l14 24" stroke="#7a5136" stroke-width="10" stroke-linecap="round"/><circle cx="100" cy="102" r="74" fill="#e2455c"/><circle cx="100" cy="102" r="56" fill="#fff"/><circle cx="100" cy="102" r="38" fill="#e2455c"/><circle cx="100" cy="102" r="19" fill="#fff"/><path d="M100 102l66-66" stroke="#3a5ea8" stroke-width="8" stroke-linecap="round"/><path d="M156 46l4-26 18-14 2 16 16 2-14 18z" fill="#4aa3d2"/>`,
  'planets-stars': () =>
    `<circle cx="92" cy="104" r="52" fill="#f2a65a"/><path d="M44 86q48 18 96 0M42 112q50 20 100-2" stroke="#d97f36" stroke-width="8" fill="none"/><path d="M48 130C-6 166 6 182 92 138s114-86 46-68" fill="none" stroke="#a57bf2" stroke-width="10" stroke-linecap="round"/><circle cx="166" cy="152" r="20" fill="#4d9fe0"/><circle cx="160" cy="146" r="5" fill="#bfe0fa"/><circle cx="38" cy="36" r="14" fill="#e2557a"/>${sparkles([104, 26, 14], [174, 36, 10], [122, 182, 9], [18, 88, 8])}`,
  'hand-with-plant': () =>
    `${shadow(64, 190)}<path d="M100 122V62" stroke="#4cab55" stroke-width="8" stroke-linecap="round"/><path d="M100 82C64 86 44 62 42 34c34-4 56 16 58 48z" fill="#5fbf63"/><path d="M100 66c0-30 22-50 56-46 0 30-22 50-56 46z" fill="#7bd07a"/><path d="M62 128q38-26 76 0z" fill="#7a5136"/><path d="M20 132q14-10 32-2l26 6h52q10 2 8 12l36-18q14-2 12 10-34 38-64 44H64q-30-4-44-22z" fill="${SKIN}"/><path d="M138 148q-4 10-16 10H92" stroke="#d9a47e" stroke-width="4" stroke-linecap="round" fill="none"/>`,
  'lotus-flower': () =>
    `${shadow(64, 180)}<circle cx="100" cy="88" r="66" fill="#fff1c9"/>${[-66, 66].map((turn) => petal(turn, '#b79af5', 80)).join('')}${[-34, 34].map((turn) => petal(turn, '#9a6cf0', 90)).join('')}${petal(0, '#c9b2fa', 96)}<path d="M36 150q64 30 128 0" stroke="#6fae6a" stroke-width="11" stroke-linecap="round" fill="none"/>${sparkles([100, 26, 11], [34, 66, 8], [166, 66, 8])}`,
  'tavoro-logo': () =>
    `<defs><linearGradient id="sky" x2="1" y2="1"><stop offset="0" stop-color="#905dff"/><stop offset="1" stop-color="#338bff"/></linearGradient></defs><rect x="8" y="8" width="184" height="184" rx="46" fill="url(#sky)"/>${cloud(70, 150, 1.4, '#ffffff55')}<path d="M124 44a60 60 0 100 112 70 70 0 010-112z" fill="#fff3c4"/>${star(132, 84, 19, '#fff', 4, 0.3)}${star(154, 124, 11, '#fff', 4, 0.3)}`,
};

/**
 * The shapes use a 200 by 200 box and the picture is 400 by 400, so they show at twice their drawn
 * size. Gradient ids such as glass and sky have to be unique only within one drawing, as each
 * answer is a document of its own.
 */
const svg = (drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">${drawing}</svg>`;

/**
 * An unknown name arrives here as undefined and gets the not-found answer, as an empty drawing
 * would. No svg element is added here, so the drawing has to be complete.
 */
const answer = (drawing: string | undefined) => (drawing ? file(drawing, 'image/svg+xml') : notFound('picture'));

/** The pictures of the readings, at the paths that they have on the CDN. */
export const readingPictureRoutes = [
  route('GET', '/cdn/spiritual-wellness-mini-app/tarot-cards/:file', ({ params }) => answer(deck.get(params.file)?.())),
  route('GET', '/cdn/spiritual-wellness-mini-app/:file', ({ params }) => {
    // Only a .png at the end is cut off, so lotus.png and lotus both lead to the lotus. The answer
    // is SVG all the same, and its content type says so.
    const name = params.file.replace(/\.png$/, '');
    // The check for an own property keeps a name such as toString from reaching an inherited
    // function. After it, the fallback to an empty string serves only the type checker.
    return answer(Object.hasOwn(things, name) ? svg(things[name]?.() ?? '') : undefined);
  }),
];
