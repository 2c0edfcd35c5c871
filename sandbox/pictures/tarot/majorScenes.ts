/*
 * Holds the names and pictures of the major arcana, drawn from shared shapes and the symbols of
 * the suits. The deck takes the numeral from a scene's position and both the engraved title and
 * the file name from its name, so order and spelling matter beyond this list. Each picture is a
 * function that runs when its card is drawn and returns a piece of SVG for an area of 186 by 234
 * units, which the card clips. Sky and background come first in the string and the things in front
 * last, as later shapes cover earlier ones.
 */
import {
  cloud,
  crown,
  GOLD,
  ground,
  infinity,
  moon,
  peaks,
  person,
  pillar,
  SKIN,
  sky,
  star,
  sun,
  times,
  wings,
} from './shapes';
import { symbols } from './suits';

/**
 * The same drawing as on the Cups cards, so a change to that symbol shows in the Magician and in
 * Temperance too. `x` and `y` say where the symbol's own origin lands, and the scale works around
 * that point. One chalice in Temperance is tilted by a group that turns around 50 112, exactly
 * where the chalice is placed, so it tips over on the spot; moving it means changing both pairs of
 * numbers, or it would swing away in an arc.
 */
const chalice = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${symbols.Cups}</g>`;
/**
 * Stands only on the Magician's table, beside the chalice and the blade. The table top starts at y
 * 170, and the scale of 0.4 is fitted to the height of 10 units that is left below the coin's
 * origin at y 160.
 */
const coin = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${symbols.Pentacles}</g>`;
/**
 * The transforms take effect from right to left: the sword is scaled, then turned around its own
 * origin, then moved to its place. So `turn` never shifts that origin. With a scale of 0.55 and a
 * turn of 90, a point 10 units above the origin ends up 5.5 units to its right, which lays the
 * sword flat on the Magician's table at 112 160. Without `turn` it stands as the symbol is drawn,
 * as in Justice.
 */
const blade = (x: number, y: number, scale: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${symbols.Swords}</g>`;

/**
 * `y` is the ground the paws stand on, and the ears rise 40 units above it. With `side` at 1 the
 * muzzle points to the right, 24 units from `x`; -1 mirrors the animal around `x`, so it stays in
 * its place. The two of the Moon face each other that way, with muzzles at 52 + 24 = 76 and 136 -
 * 24 = 112, while those of the Chariot look outwards. The stroke has the colour of the body
 * because the tail is only a thin curve and gets its thickness from it.
 */
const hound = (x: number, y: number, color: string, side = 1) =>
  `<path transform="translate(${x} ${y}) scale(${side} 1)" d="M-16 0v-18q0-8 10-8h10l8-14 4 6 8 3-1 6-9 4-2 6v15h-5v-12H-6V0h-5v-14L-16 0zM-16-18q-8-2-8-12" fill="${color}" stroke="${color}" stroke-width="2"/>`;

/** The 22 major arcana, in their order. */
export const majorScenes: [name: string, draw: () => string][] = [
  [
    'The Fool',
    () =>
      `${sky('#ffe9a8', '#fff6dd')}${sun(146, 38, 17)}${peaks('#a9c4e4')}<path d="M-4 184q60-10 112-4l14 10-12 14 6 16-8 18H-4z" fill="#8aa65a"/><path d="M108 180l14 10-12 14 6 16-8 18h-14l8-26z" fill="#6f7f4c"/>
${person({ x: 84, y: 186, scale: 1.12, robe: '#e8745a', hair: '#5b3a24', left: [-26, -72], right: [30, -50], wears: `<path d="M-10-92q12-14 24-2l-8-1q8-10 12-14" fill="#4d8a5f" stroke="#f6d06a" stroke-width="2"/><path d="M-38-58L14-106" stroke="#7a5136" stroke-width="4"/><circle cx="18" cy="-106" r="10" fill="#f6d06a"/><circle cx="34" cy="-53" r="5" fill="#fff"/>` })}${hound(34, 196, '#fff')}`,
  ],
  [
    'The Magician',
    () =>
      `${sky('#f7c948', '#fbe7b0')}${infinity(93, 26, '#b8322a')}${ground('#7f9b55', 200)}${person({ x: 93, y: 196, scale: 1.36, robe: '#d43d3a', hair: '#3a2a26', left: [-34, -34], right: [32, -104], wears: `<path d="M30-98l6-24" stroke="#fff" stroke-width="4" stroke-linecap="round"/><path d="M-8-76h16L3-4h-6z" fill="#fff" opacity=".85"/>` })}
<path d="M20 170h146v9H20zM30 179h9v40h-9zM147 179h9v40h-9z" fill="#7a5136"/>${chalice(44, 154, 0.5)}${coin(78, 160, 0.4)}${blade(112, 160, 0.55, 90)}<path d="M138 166l18-30" stroke="#5f8a42" stroke-width="6" stroke-linecap="round"/>`,
  ],
  [
    'The High Priestess',
    () =>
      `${sky('#24407a', '#5f86bf')}<path d="M34 54h118v120H34z" fill="#e9d7f0"/>${times(9, (index) => `<circle cx="${52 + (index % 3) * 41}" cy="${76 + Math.floor(index / 3) * 32}" r="9" fill="#d05f6f"/>`)}${pillar(26, '#20242e')}${pillar(160, '#f4f1e8')}
${person({ x: 93, y: 208, scale: 1.32, robe: '#4f7fc4', hair: '#2b2320', left: [-8, -38], right: [8, -38], wears: `<circle cy="-106" r="7" fill="#fff"/><path d="M-8-98q-9-10 0-19M8-98q9-10 0-19" stroke="#fff" stroke-width="4" fill="none"/><path d="M-13-44h26v12h-26z" fill="#fff8e0"/><path d="M-3-68v16M-9-62H4" stroke="#fff" stroke-width="4"/>` })}${moon(52, 208, 17)}`,
  ],
  [
    'The Empress',
    () =>
      `${sky('#ffd98a', '#fff1cc')}<path d="M0 110q30-40 60-8 40-40 66-2 30-26 60 8v60H0z" fill="#5f9455"/>${ground('#d9b04a', 180)}<path d="M50 92h86v104H50z" fill="#c6485a"/><circle cx="93" cy="92" r="43" fill="#c6485a"/>${person({ x: 93, y: 212, scale: 1.28, robe: '#fdf3ee', hair: '#b8793a', left: [-24, -36], right: [34, -62], wears: `${crown()}<path d="M34-62v-18" stroke="${GOLD}" stroke-width="4"/><circle cx="34" cy="-84" r="6" fill="${GOLD}"/>${times(5, (index) => `<circle cx="${-9 + (index % 2) * 18}" cy="${-12 - index * 10}" r="4" fill="#d9546a"/>`)}` })}
${times(10, (index) => `<path d="M${6 + index * 19} 234v-30" stroke="#b88a2c" stroke-width="3"/><ellipse cx="${6 + index * 19}" cy="200" rx="5" ry="12" fill="#f1c658"/>`)}<path d="M36 214c-18-12-14-26-6-26 4 0 6 4 6 6 0-2 2-6 6-6 8 0 12 14-6 26z" fill="#e2455c"/>`,
  ],
  [
    'The Emperor',
    () =>
      `${sky('#f08a4b', '#f9cf94')}${peaks('#b4552f', 190)}<path d="M46 76h94v140H46z" fill="#8f959e"/><path d="M52 74c-22 2-26-24-8-26 12 0 12 14 3 14M134 74c22 2 26-24 8-26-12 0-12 14-3 14" stroke="#6d727b" stroke-width="8" fill="none"/>${person({ x: 93, y: 214, scale: 1.34, robe: '#c02f36', hair: '#dfe3e8', left: [-30, -46], right: [30, -46], wears: `<path d="M-9-84q1 26 9 30 8-4 9-30-9 8-18 0z" fill="#eef1f4"/>${crown()}<path d="M-30-30v-34" stroke="${GOLD}" stroke-width="4"/><circle cx="-30" cy="-70" r="6" fill="none" stroke="${GOLD}" stroke-width="4"/><circle cx="30" cy="-52" r="8" fill="${GOLD}"/>` })}`,
  ],
  [
    'The Hierophant',
    () =>
      `${sky('#8a94a5', '#cfd5df')}${pillar(26, '#aab1bd')}${pillar(160, '#aab1bd')}${person({ x: 93, y: 190, scale: 1.3, robe: '#d2413f', hair: '#e8e3d6', left: [-24, -92], right: [30, -70], wears: `<path d="M-9-93h18l-2-8H8l-2-8H6l-2-8h-8l-2 8h-2l2 8h-3z" fill="${GOLD}"/><path d="M-4-74h8v74h-8z" fill="#fff"/><path d="M30-40v-74M22-104h16M24-96h12M26-88h8" stroke="${GOLD}" stroke-width="4"/>` })}
<g transform="translate(93 208)" stroke="${GOLD}" stroke-width="5" fill="none"><path id="key" d="M-20 14L14-10m-26 14l5 6m-12 0l5 6"/><circle cx="18" cy="-13" r="6"/><use href="#key" transform="scale(-1 1)"/><circle cx="-18" cy="-13" r="6"/></g>`,
  ],
  [
    'The Lovers',
    () =>
      `${sky('#8fd0f2', '#fdf0cf')}${sun(93, 32, 17)}${wings(93, 58, '#f7a8b8')}${person({ x: 93, y: 122, scale: 0.78, robe: '#a86bc9', hair: '#e06a3a', left: [-34, -70], right: [34, -70] })}${cloud(93, 122, 1.7)}${ground('#86b567')}
<path d="M18 204v-70" stroke="#7a5136" stroke-width="8"/><circle cx="18" cy="128" r="24" fill="#5f9455"/>${times(4, (index) => `<circle cx="${8 + (index % 2) * 20}" cy="${120 + Math.floor(index / 2) * 16}" r="4" fill="#e2455c"/>`)}<path d="M168 204v-70" stroke="#7a5136" stroke-width="8"/>${star(168, 128, 26, '#f08a4b', 9, 0.6)}
${person({ x: 66, y: 218, scale: 0.9, robe: '#fdf3ee', hair: '#e0b04a', right: [28, -46] })}${person({ x: 120, y: 218, scale: 0.94, robe: '#3f6fb5', hair: '#3a2a26', left: [-29, -44] })}`,
  ],
  [
    'The Chariot',
    () =>
      `${sky('#f6d56b', '#fdf0c4')}<path d="M0 120h24v-18h16v18h26v-30h18v30h26v-18h16v18h60v60H0z" fill="#c8b48a"/>${ground('#7fae5b')}<path d="M38 40h110l8 22H30z" fill="#3a5ea8"/>${times(5, (index) => star(50 + index * 22, 51, 6))}<path d="M42 62v84M144 62v84" stroke="#b9c3d2" stroke-width="7"/>${person({ x: 93, y: 172, scale: 1.06, robe: '#5d7ea8', hair: '#c99b4a', right: [34, -60], wears: `${star(0, -108, 9)}<path d="M34-30v-56" stroke="${GOLD}" stroke-width="4"/>` })}<path d="M34 128h118l-8 54H42z" fill="#9aa7ba"/><circle cx="93" cy="152" r="12" fill="#d9546a"/>
<circle cx="34" cy="186" r="19" fill="none" stroke="${GOLD}" stroke-width="7"/><circle cx="152" cy="186" r="19" fill="none" stroke="${GOLD}" stroke-width="7"/>${hound(66, 224, '#1f2430', -1)}${hound(120, 224, '#ffffff')}`,
  ],
  [
    'Strength',
    () =>
      `${sky('#ffd65c', '#fff3cd')}${peaks('#9fb6d8', 186)}${ground('#86ad58', 190)}${infinity(72, 32, '#5e8f4a')}${person({ x: 72, y: 212, scale: 1.5, robe: '#ffffff', hair: '#c9903e', left: [-18, -38], right: [34, -48], wears: `${times(5, (index) => `<circle cx="${-8 + index * 4}" cy="-95" r="3" fill="#e2455c"/>`)}` })}
<path d="M174 214c10-40-6-62-34-62l-20 8v54h12v-22h24v22z" fill="#d9873a"/>${star(122, 150, 33, '#b85c24', 14, 0.8)}<circle cx="120" cy="152" r="20" fill="#eaa052"/><path d="M110 148h5M126 148h5M114 160q7 7 14 0M121 153v6" stroke="#5a2f16" stroke-width="3" stroke-linecap="round" fill="none"/><path d="M176 212q14-24 2-40" stroke="#d9873a" stroke-width="6" fill="none"/>`,
  ],
  [
    'The Hermit',
    () =>
      `${sky('#1f2c52', '#4a5f93')}${peaks('#8fa2c8', 206)}${times(6, (index) => `<circle cx="${14 + index * 32}" cy="${22 + ((index * 37) % 50)}" r="2" fill="#fff"/>`)}<path d="M0 206q90-20 186 0v28H0z" fill="#eef3fb"/>${person({ x: 104, y: 214, scale: 1.5, robe: '#7c8798', hair: '#e9edf2', left: [-40, -70], right: [26, -46], behind: `<path d="M26 0v-104" stroke="${GOLD}" stroke-width="5"/>`, wears: `<path d="M-14-80C-16-108 16-108 14-80L10-84C8-98-8-98-10-84z" fill="#626d7d"/><path d="M-8-82q1 30 8 36 7-6 8-36-8 8-16 0z" fill="#f4f6f8"/>` })}
<circle cx="44" cy="126" r="32" fill="#ffe38a" opacity=".3"/><path d="M33 112h22v28H33zM38 112q6-12 12 0" fill="#3b3326" stroke="${GOLD}" stroke-width="3"/>${star(44, 126, 10, '#ffe38a', 6, 0.5)}`,
  ],
  [
    'Wheel of Fortune',
    () =>
      `${sky('#5aa7dc', '#bfe2f5')}${cloud(26, 30)}${cloud(160, 34)}${cloud(26, 206)}${cloud(160, 204)}<circle cx="93" cy="117" r="68" fill="#f08a3c"/><circle cx="93" cy="117" r="68" fill="none" stroke="#b85c24" stroke-width="7"/><circle cx="93" cy="117" r="44" fill="#f8c25c" stroke="#b85c24" stroke-width="4"/>
${times(8, (index) => `<path d="M93 117V51" stroke="#b85c24" stroke-width="5" transform="rotate(${index * 45} 93 117)"/>`)}<circle cx="93" cy="117" r="14" fill="#b85c24"/>${times(8, (index) => `<g transform="rotate(${index * 45 + 22.5} 93 117)">${star(93, 60, 7, '#fff2c2', 4, 0.35)}</g>`)}<path d="M76 46q17-28 34 0l-6 4H82z" fill="#3f6fb5"/><path d="M166 88q18 34-6 66" stroke="#5e8f4a" stroke-width="7" fill="none" stroke-linecap="round"/>`,
  ],
  [
    'Justice',
    () =>
      `${sky('#7a4a92', '#b98fd0')}<path d="M36 44h114v150H36z" fill="#8b3f6b"/>${pillar(26, '#cfd3dc')}${pillar(160, '#cfd3dc')}${person({ x: 93, y: 214, scale: 1.42, robe: '#c9302f', hair: '#8a5a2c', left: [-30, -84], right: [34, -62], wears: `${crown()}<path d="M-5-74H5v74H-5z" fill="#4d8a5f"/>` })}${blade(49, 72, 1.05)}
<g stroke="${GOLD}" stroke-width="4" fill="none"><path d="M142 126v-30M112 104h58M112 104l-9 24h18zM170 104l-9 24h18z"/></g><path d="M101 128h22q-11 14-22 0zM159 128h22q-11 14-22 0z" fill="${GOLD}"/>`,
  ],
  [
    'The Hanged Man',
    () =>
      `${sky('#9fc7d8', '#e4f0ee')}<path d="M86 234V30H20V14h146v16h-64v204z" fill="#7a5b3a"/>${times(7, (index) => `<ellipse cx="${24 + index * 23}" cy="${10 + (index % 2) * 24}" rx="8" ry="4" fill="#5f9455" transform="rotate(${index * 40} ${24 + index * 23} ${10 + (index % 2) * 24})"/>`)}<circle cx="93" cy="186" r="25" fill="#ffe38a"/>
<g transform="translate(93 38)"><path d="M0-6v74M0 60l-24-24 20-14" stroke="#c9302f" stroke-width="12" fill="none" stroke-linecap="round" stroke-linejoin="round"/><path d="M-15 62h30l4 56q-19 14-38 0z" fill="#3f6fb5"/><path d="M-17 112l-16-18 22-8M17 112l16-18-22-8" stroke="#315a96" stroke-width="9" fill="none" stroke-linecap="round"/><circle cy="142" r="14" fill="${SKIN}"/><path d="M-14 146q14 24 28 0-6 10-14 10t-14-10z" fill="#e0b04a"/></g>`,
  ],
  [
    'Death',
    () =>
      `${sky('#39435a', '#d9a06a')}${sun(150, 150, 15)}<path d="M118 174v-46h12v46zM162 174v-46h12v46z" fill="#9aa4b5"/>${ground('#5d6472')}<path d="M24 226V60" stroke="#c7ccd6" stroke-width="5"/><path d="M26 34h76q-12 24 0 48H26z" fill="#12151c"/>${times(5, (index) => `<circle cx="${58 + Math.cos(index * 1.257) * 9}" cy="${58 + Math.sin(index * 1.257) * 9}" r="7" fill="#fff"/>`)}<circle cx="58" cy="58" r="5" fill="${GOLD}"/>
<g transform="translate(84 150)"><path d="M-38 70q-4-78 38-84 42 6 38 84z" fill="#171b24"/><circle cy="-26" r="25" fill="#f1efe6"/><path d="M-12-8h24v16h-24z" fill="#f1efe6"/><circle cx="-9" cy="-26" r="7" fill="#171b24"/><circle cx="9" cy="-26" r="7" fill="#171b24"/><path d="M0-16l-4 7h8zM-6 0v8M0 0v8M6 0v8" stroke="#171b24" stroke-width="2" fill="#171b24"/><path d="M-24 26h48M-21 38h42M-18 50h36M0 12v52" stroke="#f1efe6" stroke-width="5" stroke-linecap="round"/></g>`,
  ],
  [
    'Temperance',
    () =>
      `${sky('#bfe0f2', '#fdf5dc')}${sun(158, 34, 12)}${peaks('#b7c8e0')}${ground('#8db86a')}<path d="M0 204q80-22 186 6v24H0z" fill="#5aa7dc"/>${wings(86, 102, '#e05f5a')}${person({ x: 86, y: 214, scale: 1.42, robe: '#ffffff', hair: '#e0b04a', left: [-24, -68], right: [26, -40], wears: `<circle cy="-90" r="17" fill="none" stroke="${GOLD}" stroke-width="3"/><path d="M0-64l9 15H-9z" fill="${GOLD}"/>` })}<path d="M58 116q40 6 62 34" stroke="#3f9bd8" stroke-width="6" fill="none"/><g transform="rotate(60 50 112)">${chalice(50, 112, 0.55)}</g>${chalice(124, 154, 0.55)}`,
  ],
  [
    'The Devil',
    () =>
      `${sky('#160f14', '#4a1a1a')}<path d="M66 66C30 30 10 44 4 78q14-8 22 4 10-10 20 2 8-10 24 0zM120 66c36-36 56-22 62 12q-14-8-22 4-10-10-20 2-8-10-24 0z" fill="#5a2430"/><path d="M64 178h58v36H64z" fill="#2b2024" stroke="#6b4a35" stroke-width="3"/><circle cx="93" cy="196" r="8" fill="none" stroke="#9aa4b5" stroke-width="4"/>
<path d="M62 178q-6-70 31-78 37 8 31 78z" fill="#8a3a2c"/><circle cx="93" cy="80" r="23" fill="#b04a34"/><path d="M76 66Q58 46 70 26q2 24 18 32M110 66q18-20 6-40-2 24-18 32" fill="#e8ddc4"/><path d="M82 78l9 4M104 78l-9 4M84 92q9 6 18 0" stroke="#ffd34d" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M88 102h10l-5 18z" fill="#3a1a16"/><g transform="rotate(180 93 38)">${star(93, 38, 13, '#ffd34d')}</g>
${person({ x: 30, y: 226, scale: 0.72, robe: '#c98a6a', hair: '#b8442e' })}${person({ x: 156, y: 226, scale: 0.72, robe: '#b57a5c', hair: '#2b2320' })}<path d="M85 196Q54 210 32 174M101 196q30 14 54-22" stroke="#9aa4b5" stroke-width="4" stroke-dasharray="6 4" fill="none"/>`,
  ],
  [
    'The Tower',
    () =>
      `${sky('#0f1530', '#33406e')}<path d="M20 234q20-56 70-50 60-8 76 50z" fill="#4c4f63"/><path d="M62 70h62l8 134H54z" fill="#a9adba"/><path d="M56 60h74v18H56z" fill="#8d92a3"/>${times(3, (index) => `<path d="M${86 - (index % 2) * 14} ${96 + index * 30}h14v18h-14z" fill="#ff9a3c"/>`)}<path d="M64 62q-10-20 6-36 2 14 12 12-2-18 14-28 0 20 12 22 8-6 6-16 18 20 8 46z" fill="#f2672e"/><path d="M78 62q-2-14 10-22 2 12 10 10 6 4 2 12z" fill="#ffd34d"/>
<path d="M178 4l-40 34 14 6-32 28 48-34-14-6z" fill="#ffe94d"/><g transform="rotate(28 34 54) translate(34 160)">${crown()}</g>${[
        [28, 138, 150],
        [158, 150, 205],
      ]
        .map(
          ([x, y, turn]) =>
            `<g transform="translate(${x} ${y}) rotate(${turn})">${person({ x: 0, y: 26, scale: 0.5, robe: x === 28 ? '#d9546a' : '#4f9bd0', hair: '#3a2a26', left: [-30, -84], right: [30, -84] })}</g>`,
        )
        .join('')}`,
  ],
  [
    'The Star',
    () =>
      `${sky('#17356e', '#7fb4dc')}${star(93, 56, 42, '#ffe38a', 8, 0.4)}${[
        [28, 30],
        [158, 30],
        [20, 78],
        [166, 80],
        [44, 112],
        [142, 112],
        [93, 118],
      ]
        .map(([x = 0, y = 0]) => star(x, y, 9, '#fff', 8, 0.45))
        .join('')}${ground('#6fa05c')}<path d="M62 234q10-40 60-36 54 2 64 0v36z" fill="#3f8fd0"/>
${person({ x: 62, y: 212, scale: 0.82, robe: '#f3cfae', hair: '#e0b04a', left: [-30, -34], right: [40, -42] })}<path d="M88 170q18-4 22 8l-8 10q-12-4-14-18z" fill="#d9873a"/><path d="M110 180q10 8 8 28" stroke="#bfe6ff" stroke-width="6" fill="none"/><path d="M38 178q-14 0-16 12l8 6q10-4 8-18z" fill="#d9873a"/><path d="M22 190q-8 10-4 32" stroke="#bfe6ff" stroke-width="5" fill="none"/>`,
  ],
  [
    'The Moon',
    () =>
      `${sky('#1a2148', '#5a6aa8')}${star(93, 62, 48, '#f5dc8c', 16, 0.75)}<circle cx="93" cy="62" r="33" fill="#fdf3cf"/><path d="M93 29a33 33 0 010 66 42 42 0 000-66z" fill="#e8c968"/><path d="M74 58q5 4 10 0M80 74q7 5 14-1" stroke="#a58a3e" stroke-width="3" fill="none" stroke-linecap="round"/><path d="M4 184V96h6v8h7v-8h7v8h6v80zM156 184V96h6v8h7v-8h7v8h6v80z" fill="#7f88a8"/><path d="M12 122h9v14h-9zM165 122h9v14h-9z" fill="#ffd34d"/>${ground('#4d7a5c')}<path d="M84 234q26-24 4-38t6-20l6 0q-14 10 8 22t6 36z" fill="#e8d59a"/>
${hound(52, 206, '#c9b08a')}${hound(136, 206, '#aeb6c8', -1)}<path d="M70 226q23-14 46 0M74 222l-9-8M112 222l9-8" stroke="#d0603a" stroke-width="6" stroke-linecap="round" fill="none"/>`,
  ],
  [
    'The Sun',
    () =>
      `${sky('#58b8ea', '#d5f0fb')}${star(93, 66, 64, '#f5a623', 16, 0.66)}<circle cx="93" cy="66" r="38" fill="#ffd84d"/><path d="M78 58h6M102 58h6M80 76q13 12 26 0M93 60v10" stroke="#b8701a" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M0 170h186v64H0z" fill="#c8b8a0"/><path d="M0 190h186M0 210h186M30 170v20M90 170v20M150 170v20M60 190v20M120 190v20" stroke="#a08c70" stroke-width="2"/>
${[20, 52, 136, 166].map((x) => `<path d="M${x} 170v-24" stroke="#4f8a42" stroke-width="4"/>${star(x, 142, 14, '#ffc52e', 11, 0.6)}<circle cx="${x}" cy="142" r="6" fill="#6b4a28"/>`).join('')}
<path d="M58 232v-26q-2-14 14-14h38l14-20 6 7 12 5-2 8-14 4-4 36h-8v-22H74l-6 22z" fill="#ffffff"/>${person({ x: 92, y: 198, scale: 0.54, robe: '#f3cfae', hair: '#f1c658', left: [-32, -86], right: [30, -70] })}<path d="M74 152V120l-34 8q12 10 0 20z" fill="#e2455c"/>`,
  ],
  [
    'Judgement',
    () =>
      `${sky('#6fb0dd', '#e3f1f8')}${wings(93, 50, '#f4b8c0')}${person({ x: 93, y: 112, scale: 0.9, robe: '#b06ac0', hair: '#f1c658', right: [26, -56] })}${cloud(60, 104, 1.3)}${cloud(124, 104, 1.3)}<path d="M97 50l58 34 4-16 14 30-32 0 6-6-54-36z" fill="${GOLD}"/><path d="M118 74h30v30h-30z" fill="#fff"/><path d="M133 74v30M118 89h30" stroke="#e2455c" stroke-width="6"/>${peaks('#c4d4e6', 190)}<path d="M0 188h186v46H0z" fill="#4f87b8"/>
${[34, 93, 152].map((x, index) => `${person({ x, y: 232, scale: 0.76, robe: '#cfd8e4', hair: ['#3a2a26', '#c9903e', '#6b4a35'][index], left: [-24, -104], right: [24, -104] })}<path d="M${x - 25} 204h50v30h-50z" fill="#7d8694"/><path d="M${x - 25} 204h50v6h-50z" fill="#9aa3b0"/>`).join('')}`,
  ],
  [
    'The World',
    () =>
      `${sky('#3a8fd0', '#bfe4f6')}<ellipse cx="93" cy="117" rx="62" ry="86" fill="#eaf6fc" stroke="#4f8a42" stroke-width="15"/>${times(24, (index) => `<ellipse cx="93" cy="30" rx="5" ry="12" fill="${index % 2 ? '#79b55f' : '#3d7338'}" transform="translate(${Math.sin(index * 0.2618) * 62} ${87 - Math.cos(index * 0.2618) * 86}) rotate(${index * 15 + 60} 93 30)"/>`)}<path d="M84 26h18l-9 12zM84 208h18l-9-12z" fill="#d9302f"/>
${person({ x: 93, y: 180, scale: 1.12, robe: '#9b6cc9', hair: '#8a5a2c', left: [-34, -62], right: [34, -62], wears: '<path d="M-34-74v24M34-74v24" stroke="#fff" stroke-width="4" stroke-linecap="round"/>' })}${[
  [18, 20, '#f3cfae'],
  [168, 20, '#f5c542'],
  [18, 214, '#b0703a'],
  [168, 214, '#e09a3c'],
]
  .map(
    ([x, y, color], index) =>
      `${cloud(Number(x), Number(y) + 6, 0.62)}${star(Number(x), Number(y) - 3, 10, String(color), 4 + index, 0.6)}`,
  )
  .join('')}`,
  ],
];
