/*
 * Draws garments as SVG markup for a bust centred on x = 200 that ends at y = 500. The entries
 * share one signature, from a colour to markup, and later elements cover earlier ones, so the
 * cloth comes first and its details follow. `towel`, `gown` and `silk` have an outline of their
 * own; the others start from the shared shoulders. `tuxedo`, `gown`, `raj` and `denim` ignore the
 * colour they are given.
 */
import { darker, lighter } from '../colors';
import { times } from '../tarot/shapes';

/**
 * The neckline runs from x = 166 to 234 at y = 368. Collars and lapels below repeat such points,
 * so moving it means moving them too.
 */
const SHOULDERS = 'M30 500C36 412 104 384 166 368Q200 400 234 368C296 384 364 412 370 500z';
const body = (color: string) => `<path d="${SHOULDERS}" fill="${color}"/>`;

/** What a person wears, in its main colour. */
export const clothes = {
  tee: (color) =>
    `${body(color)}<path d="M166 368Q200 404 234 368" stroke="${darker(color, 0.2)}" stroke-width="7" fill="none"/>`,
  towel: (color) => `<path d="M44 500Q60 424 130 424Q200 452 270 424Q340 424 356 500z" fill="${lighter(color, 0.7)}"/>`,
  suit: (color) =>
    `${body(color)}<path d="M160 370L200 470L240 370L226 362L200 388L174 362z" fill="#fff"/><path d="M190 396h20l8 66-18 22-18-22z" fill="#b33a4a"/><path d="M160 370l-24 40 30 10-8 22 42 58M240 370l24 40-30 10 8 22-42 58" stroke="${darker(color, 0.45)}" stroke-width="4" fill="${lighter(color, 0.08)}"/>`,
  tuxedo: () =>
    `${body('#20242e')}<path d="M158 370L200 480L242 370L226 362L200 388L174 362z" fill="#fff"/><path d="M200 398l-26-13v26zM200 398l26-13v26z" fill="#15181f"/><circle cx="200" cy="430" r="4" fill="#15181f"/><circle cx="200" cy="452" r="4" fill="#15181f"/>`,
  // The seven beads hang in a shallow curve: the middle one, index 3, is at y = 406 and the outer
  // two are at 391.
  gown: () =>
    `<path d="M60 500Q84 430 132 430Q166 414 200 440Q234 414 268 430Q316 430 340 500z" fill="#fff"/><path d="M132 430Q166 414 200 440Q234 414 268 430" stroke="#e3dbe8" stroke-width="6" fill="none" stroke-dasharray="3 7" stroke-linecap="round"/><g fill="#fff" stroke="#e3dbe8">${times(7, (index) => `<circle cx="${146 + index * 18}" cy="${398 + Math.abs(index - 3) * -5 + 8}" r="5"/>`)}</g>`,
  silk: (color) =>
    `<path d="M50 500Q70 428 134 428L266 428Q330 428 350 500z" fill="${color}"/><path d="M236 368L280 380L170 500L96 500z" fill="#e6b84c"/><path d="M246 372L120 500M262 376L146 500" stroke="#fbe7a8" stroke-width="4" stroke-dasharray="7 6"/><path d="M156 380Q200 420 244 380" stroke="#e6b84c" stroke-width="9" fill="none"/>`,
  raj: () =>
    `${body('#fdf6e3')}<path d="M170 362Q200 388 230 362L230 380Q200 404 170 380z" fill="#efe0b8"/>${times(4, (index) => `<circle cx="200" cy="${412 + index * 24}" r="6" fill="#d9a437"/>`)}`,
  hanbok: (color) =>
    `${body(color)}<path d="M166 366L212 470L194 480L142 376z" fill="#fff"/><path d="M234 366L188 452L204 462L258 376z" fill="#fff"/><path d="M198 452q-40 10-36 48h18q2-26 24-34 22 8 26 34h16q-4-42-48-48z" fill="#d8425f"/>`,
  mandarin: (color) =>
    `${body(color)}<path d="M168 350Q200 376 232 350L234 382Q200 402 166 382z" fill="${darker(color, 0.18)}"/><path d="M200 392Q226 420 276 414" stroke="#f0c862" stroke-width="6" fill="none"/><circle cx="214" cy="406" r="7" fill="#f0c862"/><circle cx="250" cy="416" r="7" fill="#f0c862"/>`,
  // The remainders scatter the sequins but give the same places on every call: index 2 puts the
  // left one at x = 70 + 122 % 90 = 102.
  jacket: (color) =>
    `${body(color)}<path d="M166 368L180 500L220 500L234 368Q200 400 166 368z" fill="#16191f"/><g fill="#ffe9a8">${times(9, (index) => `<circle cx="${70 + ((index * 61) % 90)}" cy="${430 + ((index * 37) % 60)}" r="4"/><circle cx="${330 - ((index * 53) % 90)}" cy="${430 + ((index * 41) % 60)}" r="4"/>`)}</g>`,
  // Half a sine wave lets the garland sag from y = 384 at both ends to 438 at index 4.
  flowers: (color) =>
    `${body(lighter(color, 0.55))}${times(9, (index) => `<circle cx="${128 + index * 18}" cy="${384 + Math.sin((index / 8) * Math.PI) * 54}" r="15" fill="${['#f2708f', '#fff', '#ffc557'][index % 3]}"/>`)}`,
  collar: (color) =>
    `${body(color)}<path d="M168 364L200 404L178 432L130 392zM232 364L200 404L222 432L270 392z" fill="#fff"/>`,
  denim: () =>
    `${body('#5a7fb0')}<path d="M166 368L176 500H224L234 368Q200 400 166 368z" fill="#fff"/><path d="M108 392V500M292 392V500" stroke="#3f6190" stroke-width="5" stroke-dasharray="8 5"/>`,
} satisfies Record<string, (color: string) => string>;

/**
 * `satisfies` keeps the exact keys, so this is a union of the garment names. An annotation with
 * `Record<string, …>` would turn it into plain `string`.
 */
export type Clothes = keyof typeof clothes;
