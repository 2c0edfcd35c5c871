/*
 * Holds a set of icons and hands each out as a function that returns a complete SVG document.
 * Small helpers draw the parts that several icons share, such as heads, drops and a magnifying
 * glass, and the table combines them with shapes of its own on a grid of 100 by 100. The table's
 * strings are built once, while the module loads, and the last step only wraps them. The helpers
 * are constants that the table calls at once, so they must stand above it; below it, loading would
 * fail. Within a string, later shapes cover earlier ones.
 */
import { star, times } from '../tarot/shapes';

/**
 * The default for both heads and patches, so a change here shows in most of the skin icons as well
 * as in the faces. A caller can pass another colour, as the second head of the gender swap does.
 */
const SKIN = '#f6cfae';
/**
 * Colours the eyes of every head, and also the eyes, nose and mouth of the pet.
 */
const DARK = '#3a2a26';

/**
 * Fixes the last two arguments of star at 4 and 0.3, so that all sparkles have the same form and
 * an icon gives only place, size and perhaps colour.
 */
const sparkle = (x: number, y: number, size: number, color = '#ffc94a') => star(x, y, size, color, 4, 0.3);

/** A small head whose hair is drawn by `hair`. */
const head = (x: number, y: number, size: number, hair: string, skin = SKIN) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><ellipse rx="17" ry="21" fill="${skin}"/><circle cx="-6.500" r="2.200" fill="${DARK}"/><circle cx="6.500" r="2.200" fill="${DARK}"/><path d="M-5 9q5 4 10 0" stroke="#d4606c" stroke-width="2.500" fill="none" stroke-linecap="round"/><circle cx="-10" cy="6" r="3" fill="#f59a96" opacity=".5"/><circle cx="10" cy="6" r="3" fill="#f59a96" opacity=".5"/>${hair}</g>`;

/**
 * Drawn around (0, 0) like the face in head, which moves and scales both together, so this belongs
 * in its hair argument and not directly in an icon. The sides reach down to 26, past the chin at
 * 21. At size 1.45 and a centre of 56, as in the hairstyle icon, they end at 56 + 26 × 1.45 =
 * 93.7, still inside the grid of 100.
 */
const longHair = (color: string) =>
  `<path d="M-19 26C-28-10-18-28 0-28S28-10 19 26L15 4Q16-10 4-16Q-12-12-15 4z" fill="${color}"/>`;
/**
 * Uses the same origin as longHair, but its sides end at 0, the height of the eyes. The path
 * returns along the forehead instead of closing straight across, which leaves the face open
 * although the hair is painted over it.
 */
const shortHair = (color: string) =>
  `<path d="M-18 0C-22-20-10-27 2-27S22-18 18 0Q15-11 9-13Q-6-10-12-13Q-16-8-18 0z" fill="${color}"/>`;

/**
 * The place given is neither the tip nor the exact middle: before scaling, the tip is 30 above it
 * and the round end 32 below. At (50, 50) and size 1.4 the drop therefore runs from 50 - 42 = 8 to
 * 50 + 44.8 = 94.8, which nearly fills the grid. The stroke of the path would be scaled too, but
 * it has only a fill.
 */
const drop = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-30C14-8 20 2 20 12A20 20 0 01-20 12C-20 2-14-8 0-30z" fill="${color}"/>`;

/** A patch of skin, seen through a glass, with something on it. */
const patch = (marks: string, skin = SKIN) =>
  `<path d="M70 70L90 90" stroke="#8a93a8" stroke-width="11" stroke-linecap="round"/><circle cx="45" cy="45" r="36" fill="${skin}"/>${marks}<circle cx="45" cy="45" r="36" fill="none" stroke="#338bff" stroke-width="7"/><path d="M24 34q5-13 18-15" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".8"/>`;

/**
 * Scatters dots over the skin inside patch, with places that depend only on the index: dot 3 is at
 * 24 + 51 % 44 = 31 and 26 + 87 % 40 = 33. Whatever the count, x stays within 24 to 67 and y
 * within 26 to 65, so each centre is less than 30 from the middle of the glass at (45, 45), whose
 * radius is 36. A higher count keeps the earlier dots and adds new ones. Other factors or limits
 * could push dots out past the rim.
 */
const dots = (count: number, size: number, color: string) =>
  times(
    count,
    (index) =>
      `<circle cx="${24 + ((index * 17) % 44)}" cy="${26 + ((index * 29) % 40)}" r="${size}" fill="${color}"/>`,
  );

/**
 * The keys become the public names of the icons, so renaming one changes what callers must ask
 * for. Values are only the inside of a picture, without a root element. Repeated parts come from a
 * turn or a step: the eight teeth of the settings wheel are 45 degrees apart, and the four lines
 * of the skin's texture are at 28, 39, 50 and 61. In patches the marks lie between the skin and
 * the rim, so the rim hides whatever reaches under it. With two drops, the second covers the edge
 * of the first, as they overlap from 48 to 54.
 */
const icons: Record<string, string> = {
  'ai-atom': `<g fill="none" stroke="#905dff" stroke-width="5">${[0, 60, 120].map((turn) => `<ellipse cx="50" cy="50" rx="42" ry="17" transform="rotate(${turn} 50 50)"/>`).join('')}</g><circle cx="50" cy="50" r="11" fill="#338bff"/>${sparkle(82, 18, 12)}`,
  'baby-milk-bottle': `<rect x="30" y="38" width="40" height="54" rx="13" fill="#e8f4ff" stroke="#7fb2e8" stroke-width="4"/><path d="M32 58h36v20a12 12 0 01-12 12H44a12 12 0 01-12-12z" fill="#fff"/><path d="M60 50h8M60 60h8M60 70h8" stroke="#7fb2e8" stroke-width="3"/><rect x="26" y="29" width="48" height="13" rx="5" fill="#f2a3c0"/><path d="M38 29q0-10 8-12-2-10 4-12 6 2 4 12 8 2 8 12z" fill="#f7cf9a"/>`,
  'gold-medal-with-star': `<path d="M24 6h22l12 34-18 8zM76 6H54L42 40l18 8z" fill="#338bff"/><path d="M54 6h22L60 48l-12-5z" fill="#5aa4ff"/><circle cx="50" cy="64" r="30" fill="#f7b731"/><circle cx="50" cy="64" r="23" fill="#ffd568"/>${star(50, 64, 17, '#f19a1c')}`,
  hourglass: `<path d="M28 14h44q0 26-17 36 17 10 17 36H28q0-26 17-36-17-10-17-36z" fill="#dff0fb"/><path d="M36 28h28q-4 13-14 18-10-5-14-18zM34 84q4-16 16-19 12 3 16 19z" fill="#f3b84c"/><path d="M50 46v22" stroke="#f3b84c" stroke-width="3"/><rect x="20" y="6" width="60" height="11" rx="5" fill="#a8703c"/><rect x="20" y="83" width="60" height="11" rx="5" fill="#a8703c"/>`,
  'gender-swap': `${head(28, 40, 0.95, longHair('#6b4530'))}${head(72, 60, 0.95, shortHair('#2b2320'), '#e4b48c')}<path d="M54 16q22-4 26 14m-9-4l9 6 6-9M46 86q-22 4-26-14m9 4l-9-6-6 9" stroke="#905dff" stroke-width="5" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`,
  'pet-twin': `<path d="M16 44L18 14L40 28zM84 44L82 14L60 28z" fill="#e09a50"/><ellipse cx="50" cy="54" rx="38" ry="36" fill="#f0b068"/><ellipse cx="50" cy="68" rx="20" ry="15" fill="#fff"/><circle cx="35" cy="48" r="5" fill="${DARK}"/><circle cx="65" cy="48" r="5" fill="${DARK}"/><path d="M43 60q7-5 14 0-2 7-7 7t-7-7z" fill="${DARK}"/><path d="M50 67v5q-5 5-10 2M50 72q5 5 10 2" stroke="${DARK}" stroke-width="2.500" fill="none" stroke-linecap="round"/>`,
  'kpop-transform': `<path d="M26 88L54 52" stroke="#4a5160" stroke-width="13" stroke-linecap="round"/><circle cx="63" cy="38" r="24" fill="#c95fd8"/><path d="M44 26q20 4 36 28M54 17q20 8 31 27M42 42q12 4 22 19" stroke="#fff" stroke-width="2.500" fill="none" opacity=".7"/>${sparkle(22, 26, 14)}${sparkle(86, 78, 11, '#f63fbc')}`,
  'anime-transform': `<path d="M14 60L8 26L26 34L26 6L46 22L58 2L66 22L86 10L82 34L96 32L86 62z" fill="#7a5fd0"/><ellipse cx="50" cy="58" rx="31" ry="33" fill="#fbdcc6"/><path d="M19 54L30 28L40 44L50 26L60 44L70 28L81 54Q66 38 50 42Q34 38 19 54z" fill="#7a5fd0"/>${[37, 63].map((x) => `<ellipse cx="${x}" cy="62" rx="7" ry="10" fill="#2f4a9a"/><circle cx="${x - 2}" cy="58" r="3" fill="#fff"/>`).join('')}<path d="M45 79q5 5 10 0" stroke="#d4606c" stroke-width="3" fill="none" stroke-linecap="round"/>`,
  'bridal-transform': `<circle cx="37" cy="62" r="23" fill="none" stroke="#f0b93a" stroke-width="8"/><circle cx="63" cy="62" r="23" fill="none" stroke="#f7cf68" stroke-width="8"/><path d="M24 18h26l8 10-21 20-21-20z" fill="#8fd6f2"/><path d="M24 18l13 30 13-30M16 28h42" stroke="#fff" stroke-width="2.500" fill="none"/>${sparkle(80, 24, 12, '#f2708f')}`,
  'thai-era-transform': `<rect x="8" y="30" width="84" height="54" rx="10" fill="#e0705a"/><path d="M26 30L62 8" stroke="#8a93a8" stroke-width="4" stroke-linecap="round"/><circle cx="32" cy="58" r="16" fill="#fff3d8"/><circle cx="32" cy="58" r="7" fill="#a8703c"/><rect x="56" y="42" width="28" height="14" rx="3" fill="#ffe3a0"/><path d="M70 42v14" stroke="#e0483a" stroke-width="3"/><circle cx="62" cy="70" r="5" fill="#fff3d8"/><circle cx="78" cy="70" r="5" fill="#fff3d8"/>`,
  'passport-photo': `<rect x="14" y="8" width="72" height="84" rx="9" fill="#fff" stroke="#338bff" stroke-width="5"/><rect x="24" y="18" width="52" height="54" rx="5" fill="#bfe0fa"/><path d="M30 72q2-16 20-16t20 16z" fill="#2f3a52"/>${head(50, 43, 0.75, shortHair('#2b2320'))}<path d="M30 82h40" stroke="#a9c4dd" stroke-width="5" stroke-linecap="round"/>`,
  hairstyle: `${head(40, 56, 1.45, longHair('#a85f3c'))}<g stroke="#8a93a8" stroke-width="5" stroke-linecap="round"><path d="M72 50L90 12M86 50L70 12"/></g><circle cx="70" cy="59" r="8" fill="none" stroke="#f2708f" stroke-width="5"/><circle cx="89" cy="59" r="8" fill="none" stroke="#f2708f" stroke-width="5"/>`,
  'skin-analysis': `${head(50, 52, 1.45, longHair('#4a3328'))}<path d="M8 28V10h18M92 28V10H74M8 74v18h18M92 74v18H74" stroke="#338bff" stroke-width="6" fill="none" stroke-linecap="round" stroke-linejoin="round"/><path d="M12 54h76" stroke="#33beff" stroke-width="4" stroke-linecap="round"/>`,

  settings: `<g fill="#8a9bb5">${times(8, (index) => `<rect x="42" y="4" width="16" height="22" rx="4" transform="rotate(${index * 45} 50 50)"/>`)}<circle cx="50" cy="50" r="34"/></g><circle cx="50" cy="50" r="15" fill="#e8f0fa"/>`,
  credits: `<ellipse cx="50" cy="76" rx="38" ry="14" fill="#e09a1c"/><ellipse cx="50" cy="68" rx="38" ry="14" fill="#f7b731"/><ellipse cx="50" cy="56" rx="38" ry="14" fill="#e09a1c"/><ellipse cx="50" cy="48" rx="38" ry="14" fill="#ffd568"/>${star(50, 26, 19, '#f7b731')}`,
  'contact-support': `<path d="M16 58a34 34 0 0168 0" stroke="#338bff" stroke-width="8" fill="none"/><rect x="8" y="52" width="18" height="28" rx="8" fill="#338bff"/><rect x="74" y="52" width="18" height="28" rx="8" fill="#338bff"/><path d="M84 78q-4 14-26 14" stroke="#338bff" stroke-width="6" fill="none"/><rect x="44" y="86" width="18" height="11" rx="5" fill="#0e5fc4"/><path d="M34 46h32a8 8 0 018 8v10a8 8 0 01-8 8H52l-10 9v-9h-8a8 8 0 01-8-8V54a8 8 0 018-8z" fill="#e3f2fd"/><circle cx="40" cy="59" r="3" fill="#338bff"/><circle cx="50" cy="59" r="3" fill="#338bff"/><circle cx="60" cy="59" r="3" fill="#338bff"/>`,
  'danger-zone': `<path d="M50 10L94 86a5 5 0 01-4 7H10a5 5 0 01-4-7z" fill="#ef4444"/><path d="M50 36v28" stroke="#fff" stroke-width="9" stroke-linecap="round"/><circle cx="50" cy="79" r="5.500" fill="#fff"/>`,

  'pill-skin-health': `<path d="M50 90C10 62 4 44 8 30C14 10 38 10 50 28C62 10 86 10 92 30C96 44 90 62 50 90z" fill="#f2708f"/><path d="M20 50h18l7-14 10 26 7-12h18" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`,
  'pill-acne': patch(dots(7, 5, '#e8685f')),
  'pill-wrinkles': patch(
    '<path d="M20 34q12-7 25 0t25 0M18 47q13-7 27 0t27 0M22 60q12-7 23 0t23 0" stroke="#c98a68" stroke-width="3.500" fill="none" stroke-linecap="round"/>',
  ),
  'pill-hydration': `${drop(50, 50, 1.4, '#33a8f2')}<path d="M34 66q4 15 18 16" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".8"/>`,
  'pill-pores': patch(dots(14, 2.6, '#b87a55')),
  'pill-texture': patch(
    times(
      4,
      (index) =>
        `<path d="M12 ${28 + index * 11}q8-7 16 0t16 0 16 0 16 0" stroke="#e3a57e" stroke-width="4" fill="none"/>`,
    ),
  ),
  'pill-pigmentation': patch(
    '<path d="M24 30q10-8 16 2 2 12-10 12-12-2-6-14zM50 50q14-6 16 6-4 12-16 8-8-8 0-14z" fill="#c98f63"/><circle cx="56" cy="30" r="5" fill="#d9a37a"/><circle cx="32" cy="60" r="4" fill="#d9a37a"/>',
  ),
  'pill-oil-balance': `${drop(34, 56, 1, '#f3b84c')}${drop(68, 56, 1, '#5ab4e8')}<path d="M14 90h74" stroke="#8a9bb5" stroke-width="6" stroke-linecap="round"/>`,
  'pill-radiance': `${star(50, 50, 46, '#ffd568', 12, 0.66)}<circle cx="50" cy="50" r="25" fill="#fff3c4"/>${sparkle(50, 50, 17, '#f7a51c')}`,
};

/**
 * Keeps every name and turns its string into a function. The view box is 100 wide and the picture
 * 200, so each unit of the grid becomes two pixels. The text is the same on each call, as the
 * content was fixed at loading. An unknown name gives undefined, not an empty picture, so it must
 * be checked before the call.
 */
export const scannerIcons: Record<string, () => string> = Object.fromEntries(
  Object.entries(icons).map(([name, content]) => [
    name,
    () => `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">${content}</svg>`,
  ]),
);
