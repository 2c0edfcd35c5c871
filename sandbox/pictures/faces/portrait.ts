/*
 * Builds pictures of people and pets as strings of SVG elements on a canvas of 400 by 500. A
 * look's defaults are filled in first, then the hair and clothes tables supply their parts, and
 * all is joined from the wall forward. Babies and pets have their own shapes but borrow the lights
 * from the table of backgrounds. A later SVG element covers an earlier one, so the order inside
 * each string decides what is in front. The result has no root element, which the caller must add.
 * Scattered shapes get their places from remainders, not from chance, so a background looks the
 * same each time.
 */
import { darker, lighter, mix } from '../colors';
import { cloud, star, times } from '../tarot/shapes';
import { type Clothes, clothes } from './clothes';
import { type Cut, cuts } from './hair';

export type Look = {
  cut: Cut;
  /**
   * Has no effect if isOld is set, as grey takes its place.
   */
  hair?: string;
  /**
   * The neck, the ears, the line of the nose and the wrinkles are mixed from it too.
   */
  skin?: string;
  wears?: Clothes;
  /** The colour of the clothes. */
  color?: string;
  /** The colour of the wall. */
  ground?: string;
  behind?: keyof typeof GROUNDS;
  /**
   * Drawn in the order given and over everything else, so a later one can cover an earlier one. A
   * repeated name is drawn twice, which makes a see-through extra denser.
   */
  extras?: (keyof typeof EXTRAS)[];
  /** Drawn as in an anime film, with large eyes. */
  isDrawn?: boolean;
  /**
   * Widens the jaw, thickens the brows, fades the cheeks and mixes the lips from the skin colour.
   */
  isMan?: boolean;
  isOld?: boolean;
};

/**
 * Each entry returns what lies between the wall and the person. The wall's gradient is painted in
 * any case, so the plain wall adds nothing. The keys are the permitted values of Look's behind, so
 * a new entry can be used at once.
 */
const GROUNDS = {
  wall: () => '',
  // The remainders keep the centres on the canvas without a visible grid: circle 5 is at 485 % 400
  // = 85 and 305. As 13 is half of 26, the radius alternates between 16 and 29.
  lights: () =>
    times(
      14,
      (index) =>
        `<circle cx="${(index * 97) % 400}" cy="${(index * 61) % 330}" r="${16 + ((index * 13) % 26)}" fill="#fff" opacity=".2"/>`,
    ),
  clouds: () => cloud(70, 90, 2.2) + cloud(330, 150, 2.4) + cloud(60, 260, 1.6),
  stars: () => times(12, (index) => star((index * 83) % 400, (index * 47) % 320, 6 + (index % 4) * 3, '#fff', 4, 0.3)),
  // The lines radiate from (200, 230) but start 190 away from it, which leaves the middle empty.
  // They end at 420, beyond the farthest corner at about 336, so none stops short of the edge.
  speed: () =>
    `<g stroke="#fff" stroke-width="7" opacity=".6">${times(22, (index) => {
      const angle = (index / 22) * Math.PI * 2;
      const [x, y] = [Math.cos(angle), Math.sin(angle)];
      return `<path d="M${200 + x * 190} ${230 + y * 190}L${200 + x * 420} ${230 + y * 420}"/>`;
    })}</g>`,
  // Each petal turns about its own centre, which is why the rotation repeats the sums of cx and
  // cy. If they differed, the petal would swing away from its place.
  petals: () =>
    times(
      16,
      (index) =>
        `<ellipse cx="${(index * 71) % 400}" cy="${(index * 89) % 420}" rx="11" ry="6" fill="#fff" opacity=".75" transform="rotate(${index * 40} ${(index * 71) % 400} ${(index * 89) % 420})"/>`,
    ),
  // The sand starts at 350 and the sea ends at 360, so the overlap leaves no gap between them.
  sea: () =>
    `<rect y="250" width="400" height="110" fill="#4bb3d4"/><path d="M0 268q40-10 80 0t80 0 80 0 80 0 80 0" stroke="#fff" stroke-width="5" fill="none" opacity=".6"/><rect y="350" width="400" height="150" fill="#f3dcae"/><circle cx="330" cy="80" r="36" fill="#fff4c4"/>`,
  stripes: () =>
    `<g fill="#fff" opacity=".22">${times(6, (index) => `<path d="M${index * 80 - 40} 0h40l-90 500h-40z"/>`)}</g>`,
  blocks: () =>
    `<g opacity=".4"><circle cx="60" cy="90" r="50" fill="#fff"/><path d="M300 30l90 30-60 80z" fill="#ffe066"/><path d="M20 300l50-40 30 60z" fill="#7be0d6"/></g>`,
};

/**
 * The places are tied to the face in portrait: the rings of the glasses, for example, have the
 * same x as the eyes, 166 and 234. If the face moves, these must move with it.
 */
const EXTRAS = {
  glasses: () =>
    '<g fill="none" stroke="#2f2a2a" stroke-width="5"><circle cx="166" cy="222" r="25"/><circle cx="234" cy="222" r="25"/><path d="M191 218q9-6 18 0"/></g>',
  shades: () =>
    '<path d="M134 206h58q4 44-28 44t-30-44zM266 206h-58q-4 44 28 44t30-44z" fill="#b3683a" opacity=".86"/><path d="M192 212q8-6 16 0" stroke="#7a4526" stroke-width="5" fill="none"/>',
  band: () => '<path d="M116 162Q200 118 284 162L282 184Q200 140 118 184z" fill="#f28a4c"/>',
  // 1.257 is about a fifth of a full turn in radians, so five petals close the ring. The yellow
  // centre comes last to cover the place where they meet.
  flower: () =>
    `${times(
      5,
      (index) =>
        `<circle cx="${278 + Math.cos(index * 1.257) * 15}" cy="${142 + Math.sin(index * 1.257) * 15}" r="12" fill="#fff"/>`,
    )}<circle cx="278" cy="142" r="9" fill="#ffc557"/>`,
  crown: () =>
    '<path d="M140 116L134 66L168 92L200 52L232 92L266 66L260 116Q200 98 140 116z" fill="#f0c245"/><circle cx="200" cy="84" r="7" fill="#d8425f"/>',
  veil: () =>
    '<path d="M200 70C90 70 78 240 60 500H122C120 330 118 200 140 128Q200 92 260 128C282 200 280 330 278 500H340C322 240 310 70 200 70z" fill="#fff" opacity=".55"/>',
  pearls: () =>
    '<g fill="#fff" stroke="#d8cfe0"><circle cx="122" cy="262" r="7"/><circle cx="278" cy="262" r="7"/></g>',
  tinsel: () => times(8, (index) => star(110 + ((index * 67) % 190), 70 + ((index * 41) % 60), 9, '#fff', 4, 0.28)),
  mic: () =>
    '<path d="M286 318l44 60" stroke="#20242e" stroke-width="12" stroke-linecap="round"/><circle cx="280" cy="308" r="20" fill="#4a5160"/>',
  beard: () =>
    '<path d="M132 246Q140 320 200 322Q260 320 268 246Q256 268 232 262Q200 254 168 262Q144 268 132 246z" fill="#3a2a26" opacity=".28"/>',
  headphones: () =>
    '<path d="M114 214C112 60 288 60 286 214" stroke="#f28cb1" stroke-width="12" fill="none"/><rect x="98" y="196" width="26" height="54" rx="12" fill="#e0628f"/><rect x="276" y="196" width="26" height="54" rx="12" fill="#e0628f"/>',
};

/**
 * The two x values lie 34 to either side of the face's middle at 200. The highlights are shifted
 * the same way in both eyes, not mirrored, as if from one light. isMan only thins the lash line
 * from 5 to 3.5, and does nothing if isDrawn is set.
 */
const eyes = (isDrawn: boolean, isMan: boolean, ink: string) =>
  [166, 234]
    .map((x) =>
      isDrawn
        ? `<ellipse cx="${x}" cy="224" rx="20" ry="25" fill="#fff"/><ellipse cx="${x}" cy="227" rx="15" ry="21" fill="#4a6fc4"/><ellipse cx="${x}" cy="231" rx="9" ry="13" fill="#1d2a55"/><circle cx="${x - 5}" cy="217" r="6" fill="#fff"/><circle cx="${x + 6}" cy="236" r="3" fill="#fff"/><path d="M${x - 23} 214q23-24 46 0" stroke="${ink}" stroke-width="7" fill="none" stroke-linecap="round"/>`
        : `<path d="M${x - 17} 223q17-16 34 0-17 12-34 0z" fill="#fff"/><circle cx="${x}" cy="221" r="8.500" fill="#4a2f22"/><circle cx="${x - 3}" cy="218" r="2.500" fill="#fff"/><path d="M${x - 18} 223q18-19 36 0" stroke="${ink}" stroke-width="${isMan ? 3.5 : 5}" fill="none" stroke-linecap="round"/>`,
    )
    .join('');

/**
 * The wrinkles are bare lines without a ground, so they must be painted after the face. Their
 * colour follows the skin's.
 */
const age = (skin: string) => {
  const line = mix(skin, '#8a4b30', 0.42);
  return `<path d="M160 164q40-9 80 0M168 178q32-7 64 0M136 232q-8 4-10 10M264 232q8 4 10 10M150 246q14 9 30 3M250 246q-14 9-30 3M160 262q-6 16 2 30M240 262q6 16-2 30" stroke="${line}" stroke-width="3" fill="none" stroke-linecap="round"/>`;
};

/** Head and shoulders, 400 by 500. */
export const portrait = ({
  cut,
  hair = '#2b2320',
  skin = '#f0c8a4',
  wears = 'tee',
  color = '#7fb2d9',
  ground = '#bfd9ec',
  behind = 'wall',
  extras = [],
  isDrawn = false,
  isMan = false,
  isOld = false,
}: Look) => {
  // Chosen before the cut is drawn, so that hair, brows and lashes turn grey together.
  const tone = isOld ? '#c9ccd2' : hair;
  // The cut comes in two layers, because the head sits between them: back goes under the neck and
  // shoulders, front over the face.
  const { back, front } = cuts[cut](tone);
  const shade = mix(skin, '#a85b3c', 0.22);
  const ink = darker(tone, isOld ? 0.5 : 0.2);
  const lips = isMan ? mix(skin, '#b5544a', 0.45) : '#d4606c';
  // The drawn mouth is 32 wide instead of 56 and has no line between the lips.
  const mouth = isDrawn
    ? `<path d="M184 274q16 16 32 0z" fill="${lips}"/>`
    : `<path d="M172 274q14-8 28-2 14-6 28 2-12 18-28 18t-28-18z" fill="${lips}"/><path d="M176 275q24 8 48 0" stroke="${darker(lips, 0.3)}" stroke-width="2.500" fill="none"/>`;
  const over = extras.map((name) => EXTRAS[name]()).join('');
  // The shoulders are painted whole in the skin colour and the clothes go over them, so skin shows
  // wherever the clothes leave it free. Wrinkles precede the front hair, which can therefore cover
  // the forehead lines. The gradient's id is the same as in baby, and ids must be unique in a
  // document, so each drawing needs a document of its own.
  return `<defs><linearGradient id="wall" x2=".4" y2="1"><stop stop-color="${lighter(ground, 0.35)}"/><stop offset="1" stop-color="${ground}"/></linearGradient></defs><rect width="400" height="500" fill="url(#wall)"/>${GROUNDS[behind]()}
${back}<path d="M168 296h64v74q-32 40-64 0z" fill="${shade}"/><path d="M40 500C50 420 110 396 168 366Q200 404 232 366C290 396 350 420 360 500z" fill="${skin}"/>${clothes[wears](color)}
<ellipse cx="122" cy="232" rx="12" ry="20" fill="${shade}"/><ellipse cx="278" cy="232" rx="12" ry="20" fill="${shade}"/>
<path d="M124 196C124 116 276 116 276 196C278 ${isMan ? 274 : 262} ${isMan ? 252 : 240} 322 200 322C${isMan ? 148 : 160} 322 122 ${isMan ? 274 : 262} 124 196z" fill="${skin}"/>
<circle cx="146" cy="256" r="17" fill="#ee8f8a" opacity="${isMan ? 0.14 : 0.32}"/><circle cx="254" cy="256" r="17" fill="#ee8f8a" opacity="${isMan ? 0.14 : 0.32}"/>
<path d="M146 ${isMan ? 200 : 196}q20-12 40 0M214 ${isMan ? 200 : 196}q20-12 40 0" stroke="${ink}" stroke-width="${isMan ? 8 : 5}" fill="none" stroke-linecap="round"/>
${eyes(isDrawn, isMan, ink)}<path d="M${isDrawn ? '198 250q4 4 0 6' : '200 224q8 22-6 28 8 4 14 0'}" stroke="${mix(skin, '#a85b3c', 0.5)}" stroke-width="3.500" fill="none" stroke-linecap="round"/>
${mouth}${isOld ? age(skin) : ''}${front}${over}`;
};

/** A child of about a year. */
export const baby = (color: string, isGirl: boolean) => {
  const skin = '#f8d6ba';
  // Either a bow or a lock of hair, painted after the hair so that it lies on top.
  const tuft = isGirl
    ? '<path d="M200 96q-24-30-44-8 16 18 44 14 28 4 44-14-20-22-44 8z" fill="#f2708f"/>'
    : '<path d="M186 104q10-34 34-30-14 10-8 30z" fill="#6b4a35"/>';
  // One colour serves three times: plain for the clothes, and lightened by two amounts for the
  // ends of the gradient. The head follows the body and hides the top of the collar.
  return `<defs><linearGradient id="wall" x2=".4" y2="1"><stop stop-color="${lighter(color, 0.8)}"/><stop offset="1" stop-color="${lighter(color, 0.5)}"/></linearGradient></defs><rect width="400" height="500" fill="url(#wall)"/>${GROUNDS.lights()}
<path d="M70 500Q76 396 160 378H240Q324 396 330 500z" fill="${color}"/><path d="M150 376Q200 424 250 376L262 396Q200 450 138 396z" fill="#fff"/>
<circle cx="78" cy="262" r="19" fill="#f0c3a0"/><circle cx="322" cy="262" r="19" fill="#f0c3a0"/><path d="M200 98C110 98 76 170 78 254C80 340 140 390 200 390C260 390 320 340 322 254C324 170 290 98 200 98z" fill="${skin}"/>
<path d="M82 226C84 122 140 98 200 98C260 98 316 122 318 226C292 158 244 142 200 142C156 142 108 158 82 226z" fill="#6b4a35" opacity=".55"/>${tuft}
<circle cx="150" cy="254" r="17" fill="#3a2a22"/><circle cx="250" cy="254" r="17" fill="#3a2a22"/><circle cx="144" cy="247" r="6" fill="#fff"/><circle cx="244" cy="247" r="6" fill="#fff"/>
<path d="M130 222q18-10 36 0M234 222q18-10 36 0" stroke="#8a6547" stroke-width="5" fill="none" stroke-linecap="round"/><circle cx="116" cy="300" r="25" fill="#f59a96" opacity=".45"/><circle cx="284" cy="300" r="25" fill="#f59a96" opacity=".45"/>
<path d="M194 284q6 6 12 0" stroke="#c98a68" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M170 314q30 34 60 0z" fill="#d4606c"/><path d="M182 314h36v7h-36z" fill="#fff"/>`;
};

/** The pet that looks like the user. */
export const pet = (kind: 'dog' | 'cat') => {
  // The second colour is for the dog's ears and the cat's stripes.
  const [fur, dark] = kind === 'dog' ? ['#d9a066', '#a8703c'] : ['#b8bcc6', '#868c9a'];
  const ears =
    kind === 'dog'
      ? `<path d="M110 150Q40 160 62 300Q96 330 124 250zM290 150Q360 160 338 300Q304 330 276 250z" fill="${dark}"/>`
      : `<path d="M96 210L92 74L176 130zM304 210L308 74L224 130z" fill="${fur}"/><path d="M112 174L110 108L154 140zM288 174L290 108L246 140z" fill="#f2b3b8"/>`;
  // These go over the head but under the muzzle, which hides their ends: the dog's white stripe
  // reaches down to 262, while the muzzle begins at 304 - 48 = 256.
  const marks =
    kind === 'dog'
      ? '<path d="M200 110Q172 200 186 262H214Q228 200 200 110z" fill="#fff"/>'
      : `<path d="M200 118v44M172 124l8 36M228 124l-8 36" stroke="${dark}" stroke-width="9" stroke-linecap="round"/><path d="M84 292l62 8M84 324l62-6M316 292l-62 8M316 324l-62-6" stroke="#fff" stroke-width="4"/>`;
  // The ears precede the head, which covers their roots. The highlights of the eyes follow the
  // cat's pupils, or the pupils would partly hide them.
  return `<rect width="400" height="500" fill="${kind === 'dog' ? '#cfe6d2' : '#f6d5c4'}"/>${GROUNDS.lights()}<path d="M56 500Q70 320 200 320T344 500z" fill="${fur}"/><path d="M140 500Q146 360 200 360T260 500z" fill="#fff"/>
${ears}<ellipse cx="200" cy="244" rx="116" ry="122" fill="${fur}"/>${marks}<ellipse cx="200" cy="304" rx="62" ry="48" fill="#fff"/>
<circle cx="152" cy="228" r="19" fill="${kind === 'dog' ? '#3a2416' : '#5a9c6a'}"/><circle cx="248" cy="228" r="19" fill="${kind === 'dog' ? '#3a2416' : '#5a9c6a'}"/>${kind === 'cat' ? '<ellipse cx="152" cy="228" rx="6" ry="16" fill="#16191f"/><ellipse cx="248" cy="228" rx="6" ry="16" fill="#16191f"/>' : ''}<circle cx="146" cy="221" r="6" fill="#fff"/><circle cx="242" cy="221" r="6" fill="#fff"/>
<path d="M178 274q22-14 44 0-6 22-22 22t-22-22z" fill="#2f2423"/><path d="M200 296v14q-16 18-34 6M200 310q16 18 34 6" stroke="#2f2423" stroke-width="5" fill="none" stroke-linecap="round"/>${kind === 'dog' ? '<path d="M184 324h32v22q-16 16-32 0z" fill="#ee7f86"/>' : ''}`;
};
