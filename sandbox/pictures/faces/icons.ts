/*
 * Draws small pictures as SVG markup on an area of 200 by 200 units, without the `<svg>` root. The
 * icons are functions in a table, looked up by name, and combine their own shapes with shared
 * helpers for stars, shadows, shirts and heads. Elements are painted in the order of the text, so
 * shadows and backgrounds come first and sparkles last. `demoFace` stands outside the table and
 * reuses the same head and shirt under a mesh of lines and dots.
 */
import { darker, lighter } from '../colors';

const GOLD = '#f2b134';
const INK = '#33261f';

/**
 * A star with four points, `size` away from the middle. The path starts at the top and goes
 * clockwise through the right, lower and left tips; the control points lie just 0.18 of the size
 * from the middle on both axes, which bends the sides inwards. For a size of 13 at (158, 62) the
 * tips are at y = 49, x = 171, y = 75 and x = 145.
 */
const star = (x: number, y: number, size: number, color = '#ffffff') =>
  `<path fill="${color}" d="M${x} ${y - size}q${size * 0.18} ${size * 0.82} ${size} ${size}q${-size * 0.82} ${size * 0.18} ${-size} ${size}q${-size * 0.18} ${-size * 0.82} ${-size} ${-size}q${size * 0.82} ${-size * 0.18} ${size} ${-size}z"/>`;

/**
 * A flat ellipse, 0.12 times as high as it is wide. It has to come first in an icon, so that the
 * object stands on it. `passport-photo` passes 188 for `y`, because its card goes down to 180 and
 * would hide more of the shadow at the default height.
 */
const shadow = (width: number, y = 182) =>
  `<ellipse cx="100" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="#0b1a2b" opacity=".12"/>`;

/** The hair behind the head and above the forehead. The head is 64 by 76 units large, with its middle at (0, 0). */
const HAIR = {
  long: [
    'M-44-8q-2-50 44-50T44-8q0 44 10 74h-30V20h-48v46h-30q10-30 10-74z',
    'M-34-2q0-40 34-40T34-2Q20-8 12-26 0-8-34-2z',
  ],
  short: ['M-37-6q-4-46 37-46T37-6l-5 10h-64z', 'M-33-6q2-36 33-36T33-6q-8-16-22-18-20 4-44 18z'],
  spikes: [
    'M-40 6l-14-16 12-2-8-20 16 4 0-22 16 12L-6-64 6-46l18-14-2 18 20-2-10 16 16 6-12 10 6 18z',
    'M-34-4l8-30 8 14 8-20 8 18 10-16 6 18 12-10 8 26-12-6-10 4-10-8-12 8-10-6z',
  ],
} as const;

type Head = {
  /**
   * The middle of the face in the units of the icon, not its upper left corner.
   */
  x: number;
  y: number;
  /**
   * Scales the head around its middle: 1.25 makes the face 80 by 95 units.
   */
  size?: number;
  /**
   * The neck takes a shade 14% darker, so the chin stands out from it.
   */
  skin?: string;
  /**
   * Used as given above the forehead and 25% darker behind the head.
   */
  hair?: string;
  cut?: keyof typeof HAIR;
  /**
   * `large` gives tall blue eyes with a highlight; `small` gives plain dots.
   */
  eyes?: 'small' | 'large';
};

const head = ({ x, y, size = 1, skin = '#f4cba8', hair = INK, cut = 'long', eyes = 'small' }: Head) => {
  // `as const` makes each entry of `HAIR` a fixed pair, so both paths are known to be there. Their
  // order matters: the part behind comes first.
  const [behind, above] = HAIR[cut];
  // `side` is -1 or 1 and mirrors the eye around x = 0. The highlight is moved by -2 after that,
  // so it sits to the left in both eyes, at -16 and 12, as if lit from one side.
  const eye = (side: number) =>
    eyes === 'large'
      ? `<ellipse cx="${side * 14}" cy="2" rx="7" ry="10" fill="#2d6fd0"/><ellipse cx="${side * 14}" cy="4" rx="4" ry="6" fill="#12264d"/><circle cx="${side * 14 - 2}" cy="-3" r="3" fill="#fff"/>`
      : `<circle cx="${side * 13}" cy="0" r="3.6" fill="${INK}"/>`;
  // The order gives the depth: hair behind, neck, face, hair above, then the features. The neck
  // starts at y = 28 although the face ends at 38, so no gap can show between them. The transform
  // scales first and moves second, which keeps (`x`, `y`) the middle of the face at any `size`.
  return `<g transform="translate(${x} ${y}) scale(${size})"><path d="${behind}" fill="${darker(hair, 0.25)}"/><path d="M-11 28h22v20h-22z" fill="${darker(skin, 0.14)}"/><path d="M-32-8q0-30 32-30T32-8q0 46-32 46T-32-8z" fill="${skin}"/><path d="${above}" fill="${hair}"/>${eye(-1)}${eye(1)}<path d="M-9 19q9 8 18 0" stroke="#c4525f" stroke-width="4" stroke-linecap="round" fill="none"/><circle cx="-20" cy="13" r="6" fill="#ef8f86" opacity=".4"/><circle cx="20" cy="13" r="6" fill="#ef8f86" opacity=".4"/></g>`;
};

/**
 * Four separate rounded corners between 22 and 178, the same distance from all edges. They are
 * open lines and need a stroke with `fill="none"`.
 */
const CORNERS = 'M22 56V36q0-14 14-14h20M144 22h20q14 0 14 14v20M178 144v20q0 14-14 14h-20M56 178H36q-14 0-14-14v-20';

/**
 * The neckline is at y = 140 between x = 80 and 120. Draw it before the head, so the neck lies
 * over it. A bigger head needs it lower: in `demoFace` the neck ends at 100 + 48 * 1.5 = 172,
 * hence the shift by 18.
 */
const shirt = (color: string) => `<path d="M40 184q4-40 40-44 20 14 40 0 36 4 40 44z" fill="${color}"/>`;

/** The icons of the scanner's tools and of the sections in its settings, 200 by 200 each. */
export const icons: Record<string, () => string> = {
  'skin-analysis': () =>
    `${head({ x: 100, y: 96, size: 1.25 })}<path d="${CORNERS}" stroke="#338bff" stroke-width="11" stroke-linecap="round" fill="none"/><path d="M30 100h140" stroke="#33beff" stroke-width="7" stroke-linecap="round"/>${star(158, 62, 13, GOLD)}`,
  'gold-medal-with-star': () =>
    `${shadow(44)}<path d="M54 14h36l22 62-28 18z" fill="#338bff"/><path d="M146 14h-36L88 76l28 18z" fill="#5aa5ff"/><circle cx="100" cy="122" r="56" fill="#e09a1f"/><circle cx="100" cy="122" r="45" fill="${GOLD}"/><path d="M100 88l10 22 24 3-18 17 5 24-21-12-21 12 5-24-18-17 24-3z" fill="#fff4cf"/>`,
  // The scissors are drawn around their own origin, then turned and moved to the lower right. The
  // head is left of the centre to make room for them.
  hairstyle: () =>
    `${head({ x: 86, y: 92, size: 1.3, hair: '#8a4b2d' })}<g transform="translate(146 128) rotate(28)" fill="none" stroke-linecap="round"><path d="M-8 12L14-48M8 12L-14-48" stroke="#8fa3b5" stroke-width="8"/><circle cx="-13" cy="24" r="11" stroke="#f0508c" stroke-width="8"/><circle cx="13" cy="24" r="11" stroke="#f0508c" stroke-width="8"/></g>`,
  // The caps come after the glass and hide its ends: with a width of 17, the upper one covers y =
  // 17.5 to 34.5, and the glass begins at 34.
  hourglass: () =>
    `${shadow(50)}<path d="M56 34h88q0 40-34 66 34 26 34 66H56q0-40 34-66-34-26-34-66z" fill="#d6efff"/><path d="M68 62h64q-8 20-32 36-24-16-32-36zM64 164q6-30 36-34 30 4 36 34z" fill="${GOLD}"/><path d="M100 96v40" stroke="${GOLD}" stroke-width="5"/><path d="M44 26h112M44 172h112" stroke="#a8683a" stroke-width="17" stroke-linecap="round"/><path d="M70 46q2 20 16 34" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/>`,
  'gender-swap': () =>
    `${head({ x: 58, y: 106, size: 0.92, cut: 'short', hair: '#2c3448' })}${head({ x: 142, y: 106, size: 0.92, hair: '#9a4a36' })}<g fill="none" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"><path d="M62 36q38-24 74 0m-18 2l19-1-1-19" stroke="#338bff"/><path d="M138 176q-38 22-74 0m18-3l-19 2 2 19" stroke="#f0508c"/></g>`,
  'anime-transform': () =>
    `<circle cx="100" cy="100" r="86" fill="#dff0ff"/>${head({ x: 100, y: 108, size: 1.4, cut: 'spikes', hair: '#4b7df0', eyes: 'large' })}${star(34, 58, 13, GOLD)}${star(168, 150, 11, '#f0508c')}`,
  'kpop-transform': () =>
    `<circle cx="100" cy="100" r="86" fill="#fde3f0"/>${head({ x: 92, y: 98, size: 1.25, cut: 'short', hair: '#f28cc0' })}<g transform="translate(146 146) rotate(-36)"><rect x="-8" y="0" width="16" height="46" rx="7" fill="#3b3f54"/><circle cy="-8" r="18" fill="#9aa7bb"/><path d="M-14-14h28M-17-5h34M-6-24v32M6-24v32" stroke="#6a768c" stroke-width="3"/></g>${star(40, 44, 14, GOLD)}${star(158, 50, 11, '#905dff')}`,
  'bridal-transform': () =>
    `${shadow(60)}<circle cx="74" cy="124" r="44" fill="none" stroke="${GOLD}" stroke-width="15"/><circle cx="128" cy="124" r="44" fill="none" stroke="#f6cf6d" stroke-width="15"/><path d="M92 106a44 44 0 0110 40" stroke="${GOLD}" stroke-width="15" fill="none"/><path d="M108 36h40l16 18-36 34-36-34z" fill="#8fdcff"/><path d="M92 54h72l-36 34z" fill="#57bdf2"/><path d="M116 54l12 34 12-34-12-18z" fill="#c8f0ff"/>${star(48, 48, 13, '#f28cb1')}`,
  'thai-era-transform': () =>
    `${shadow(74)}<rect x="18" y="44" width="164" height="122" rx="16" fill="#e0633c"/><rect x="34" y="58" width="132" height="72" rx="8" fill="#fff0d0"/><path d="M34 74h132" stroke="${GOLD}" stroke-width="7"/><path d="M34 86h132" stroke="#3fa58a" stroke-width="7"/><rect x="56" y="94" width="88" height="30" rx="15" fill="#4a3a33"/><g fill="#fff0d0"><circle cx="74" cy="109" r="10"/><circle cx="126" cy="109" r="10"/></g><path d="M58 166l9-24h66l9 24z" fill="#b8482a"/>${star(164, 32, 12, GOLD)}`,
  'baby-milk-bottle': () =>
    `${shadow(42)}<path d="M84 42q-2-28 16-28t16 28z" fill="#f6b98c"/><rect x="64" y="40" width="72" height="24" rx="9" fill="#f0709c"/><path d="M68 64h64q14 14 14 34v62q0 20-20 20H74q-20 0-20-20V98q0-20 14-34z" fill="#dff1ff"/><path d="M54 108h92v52q0 20-20 20H74q-20 0-20-20z" fill="#fff9ec"/><path d="M118 112h28M126 130h20M118 148h28" stroke="#7fb2e6" stroke-width="6"/><path d="M72 92v54" stroke="#fff" stroke-width="9" stroke-linecap="round"/>`,
  'passport-photo': () =>
    `${shadow(60, 188)}<rect x="34" y="12" width="132" height="168" rx="10" fill="#fff" stroke="#d3dde6" stroke-width="4"/><clipPath id="photo"><rect x="46" y="24" width="108" height="144" rx="4"/></clipPath><g clip-path="url(#photo)"><path d="M46 24h108v144H46z" fill="#6fb4f2"/>${shirt('#24354f')}<path d="M86 142l14 16 14-16z" fill="#fff"/>${head({ x: 100, y: 92, size: 1.1, cut: 'short' })}</g>`,
  'pet-twin': () =>
    `<path d="M46 46Q14 50 20 96q4 26 26 22zM154 46q32 4 26 50-4 26-26 22z" fill="#8a5a36"/><path d="M100 26q62 0 62 70 0 76-62 76T38 96q0-70 62-70z" fill="#d99a5e"/><path d="M100 60q14 0 16 34 20 10 20 32 0 34-36 34t-36-34q0-22 20-32 2-34 16-34z" fill="#fff3e2"/><circle cx="70" cy="92" r="9" fill="${INK}"/><circle cx="130" cy="92" r="9" fill="${INK}"/><circle cx="73" cy="89" r="3" fill="#fff"/><circle cx="133" cy="89" r="3" fill="#fff"/><path d="M84 112q16-10 32 0-4 14-16 14t-16-14z" fill="${INK}"/><path d="M100 126v8m0 0q-10 12-20 4m20-4q10 12 20 4" stroke="${INK}" stroke-width="5" stroke-linecap="round" fill="none"/><path d="M92 142h16v12q-8 10-16 0z" fill="#f0708a"/>`,

  // Four bars through the centre make eight teeth. A bar reaches 88 units from the centre and the
  // disc 66, so 22 units of each tooth remain visible.
  settings: () =>
    `<g fill="#6f8aa8">${[0, 45, 90, 135].map((turn) => `<rect x="82" y="12" width="36" height="176" rx="12" transform="rotate(${turn} 100 100)"/>`).join('')}<circle cx="100" cy="100" r="66"/></g><circle cx="100" cy="100" r="46" fill="${lighter('#6f8aa8', 0.3)}"/><circle cx="100" cy="100" r="26" fill="#fff"/>`,
  // The pile is drawn from the bottom up, as each coin has to cover the one below it. The steps of
  // 28 are less than the 31 units that the side of a coin takes up, so the pile has no gaps. The
  // big coin gets its rim from a darker circle that is slightly larger and 4 units lower.
  credits: () =>
    `${shadow(70)}${[150, 122, 94].map((y) => `<path d="M28 ${y}v18q44 26 88 0v-18z" fill="#d9921c"/><ellipse cx="72" cy="${y}" rx="44" ry="15" fill="${GOLD}"/>`).join('')}<circle cx="134" cy="78" r="50" fill="#d9921c"/><circle cx="134" cy="74" r="48" fill="${GOLD}"/>${star(134, 74, 30, '#fff4cf')}`,
  'contact-support': () =>
    `<path d="M30 24h140q16 0 16 16v84q0 16-16 16h-62l-42 38v-38H30q-16 0-16-16V40q0-16 16-16z" fill="#338bff"/><path d="M100 116C58 90 54 66 66 54c10-10 28-6 34 10 6-16 24-20 34-10 12 12 8 36-34 62z" fill="#fff"/>`,
  'danger-zone': () =>
    `${shadow(76)}<path d="M86 26q14-22 28 0l70 122q12 24-14 26H30q-26-2-14-26z" fill="#ef4444"/><path d="M100 70v48" stroke="#fff" stroke-width="18" stroke-linecap="round"/><circle cx="100" cy="146" r="11" fill="#fff"/>`,
};

/** A face during a scan, for the round picture on the scanner's home page. */
export const demoFace = () =>
  `<defs><linearGradient id="room" x2="0" y2="1"><stop offset="0" stop-color="#cfe8ff"/><stop offset="1" stop-color="#f3e7ff"/></linearGradient></defs><path d="M0 0h200v200H0z" fill="url(#room)"/><g transform="translate(0 18)">${shirt('#8fb9e8')}</g>${head({ x: 100, y: 100, size: 1.5, hair: '#4a3328' })}<g stroke="#fff" stroke-width="1" fill="none" opacity=".85"><path d="M58 92l24-32 18 8 18-8 24 32-10 38-32 26-32-26zM82 60l-2 40 20 22 20-22-2-40M58 92l22 8M142 92l-22 8M68 130l32-8 32 8M100 68v54"/></g><g fill="#fff">${[
    [58, 92],
    [82, 60],
    [100, 68],
    [118, 60],
    [142, 92],
    [132, 130],
    [100, 156],
    [68, 130],
    [80, 100],
    [120, 100],
    [100, 122],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.4"/>`)
    .join('')}</g>`;
