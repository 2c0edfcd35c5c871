/*
 * Draws small medical and beauty pictures as pieces of SVG without the outer svg element, so the
 * caller has to supply that. A caller looks up a function in `scenes` and hands it a brush; the
 * function takes its random choices from `chance`, derives its tints from the two colours and
 * returns one string. Shapes are painted in the order they stand in that string, so later ones
 * cover earlier ones and moving a piece changes what is hidden. The order of the `chance` calls
 * counts too: with a repeatable source, an added or moved call changes the choices after it.
 */
import type { Scene } from '../world/catalogue/types';
import { pick } from '../world/random';
import { darker, lighter, mix } from './colors';

/** Colours and random numbers, with which the same scene looks different each time. */
export type Brush = { color: string; accent: string; chance: () => number };

/**
 * Shared by the face, body, laser and waist scenes, so a tone added here can turn up in all four.
 */
const SKINS = ['#f6d3b8', '#efc19d', '#dca37b', '#c58a61'];
/**
 * Used for the hair in the face and body scenes, and in the face also for the eyebrows.
 */
const HAIR = ['#2b2320', '#4a3328', '#6b4a35', '#1f2430'];

/**
 * A star with four points, each `size` away from the centre. The curves bend towards points only
 * 0.18 of the size from the centre on each axis, which pulls the sides inwards. With x 150, y 50
 * and size 13 the top lies at y 37 and the right point at x 163. The steps are relative, so the
 * four of them must add up to zero for the star to close.
 */
const sparkle = (x: number, y: number, size: number, color = '#ffffff') =>
  `<path fill="${color}" d="M${x} ${y - size}q${size * 0.18} ${size * 0.82} ${size} ${size}q${-size * 0.82} ${size * 0.18} ${-size} ${size}q${-size * 0.18} ${-size * 0.82} ${-size} ${-size}q${size * 0.82} ${-size * 0.18} ${size} ${-size}z"/>`;

/**
 * `width` is the radius and not the full width: 46 gives a shadow 92 wide and about 12 high.
 * Scenes put it first in their string so that the object stands on top of it.
 */
const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.13}" fill="#0b1a2b" opacity=".12"/>`;

/**
 * The outline starts and ends at 58 72 and runs clockwise over the crown, down the right root, up
 * to the gap at 100 112 and down the left root. The shading in `tooth` repeats the two curves of
 * the right edge, from 142 72 to 113 134, so a change to that edge has to be made there as well.
 */
const TOOTH =
  'M58 72c0-26 26-34 42-23 16-11 42-3 42 23 0 22-9 32-12 56-2 20-13 22-17 6-3-13-5-22-13-22s-10 9-13 22c-4 16-15 14-17-6-3-24-12-34-12-56z';

/**
 * One random number chooses the tool; the rest of the picture differs only by its colours.
 */
const tooth = ({ color, accent, chance }: Brush) => {
  // A toothbrush, a dental mirror and a small heart. All three strings are built on each call and
  // one is used. The first two are drawn upright and then tilted around a point of the square, so
  // their coordinates are those before the turn.
  const tools = [
    `<g transform="rotate(38 100 100)"><rect x="150" y="20" width="11" height="150" rx="5.5" fill="${accent}"/><rect x="146" y="14" width="19" height="40" rx="7" fill="${lighter(accent, 0.35)}"/><path d="M146 20h-11v28h11zm0 7h-11m11 7h-11m11 7h-11" fill="#fff" stroke="${lighter(color, 0.6)}" stroke-width="2"/></g>`,
    `<g transform="rotate(-32 60 100)"><rect x="32" y="66" width="7" height="110" rx="3.5" fill="${lighter(color, 0.35)}"/><circle cx="35.5" cy="48" r="21" fill="${lighter(color, 0.85)}" stroke="${lighter(color, 0.35)}" stroke-width="6"/></g>`,
    `<path d="M150 150c10-14 22-4 16 8-4 8-16 14-16 14s-12-6-16-14c-6-12 6-22 16-8z" fill="${accent}"/>`,
  ];
  // The tool comes before the tooth, so where they overlap it seems to stand behind it. The tinted
  // right side follows the white shape, as it would be hidden otherwise.
  return `${shadow(100, 166, 46)}${pick(tools, chance())}
<path d="${TOOTH}" fill="#fff"/><path d="M142 72c0 22-9 32-12 56-2 20-13 22-17 6 14-20 18-50 12-88 10 2 17 11 17 26z" fill="${lighter(color, 0.78)}"/>
<path d="M72 66c2-9 10-12 17-10" stroke="${lighter(color, 0.7)}" stroke-width="6" stroke-linecap="round" fill="none"/>
${sparkle(150, 50, 13)}${sparkle(52, 44, 8)}`;
};

/**
 * Takes two random numbers, first for the lips and then for the braces. The layers go from the
 * outside in: lips, dark mouth, teeth, the lines between them, and the braces on top.
 */
const smile = ({ color, accent, chance }: Brush) => {
  // The dark inside of the mouth is derived from this colour too, so each lip colour brings a
  // matching mouth.
  const lips = pick(['#e8687b', '#d9566e', '#ee8a82', '#c94f66'], chance());
  // About a third of the smiles get braces, if `chance` is even between 0 and 1. The wire sags
  // towards the middle and the brackets follow it: they sit higher the further they are from x
  // 100. At x 62 the top is 113 - 38 × 0.17, about 106.5, and the shift of -5 brings it to 101.5;
  // the bracket then reaches to 109.5 and holds the wire, which passes there at about 107. At x 93
  // it runs from about 106.8 to 114.8, around a wire at about 113.8.
  const braces =
    chance() < 0.35
      ? `<path d="M52 103q48 22 96 0" stroke="#9fb2c4" stroke-width="2.5" fill="none"/>${[62, 78, 93, 108, 123, 138].map((x) => `<rect x="${x - 4}" y="${113 - Math.abs(100 - x) * 0.17}" width="8" height="8" rx="2" fill="${accent}" transform="translate(0 -5)"/>`).join('')}`
      : '';
  // The second shape fills the mouth and the third lays the teeth over it, leaving a dark rim. The
  // lines between the teeth are in a light tint of the scene's colour, and the braces come after
  // them so that the brackets cover the lines.
  return `<path d="M24 92c24-30 56-30 76-16 20-14 52-14 76 16-14 44-46 66-76 66s-62-22-76-66z" fill="${lips}"/>
<path d="M38 94c22-14 42-12 62-8 20-4 40-6 62 8-14 32-38 46-62 46s-48-14-62-46z" fill="${darker(lips, 0.55)}"/>
<path d="M40 94c22-13 42-11 60-7 18-4 38-6 60 7-5 14-12 22-20 28-26 8-54 8-80 0-8-6-15-14-20-28z" fill="#fff"/>
<path d="M100 87v40M84 87l1 38M116 87l-1 38M68 88l4 33M132 88l-4 33M54 91l7 23M146 91l-7 23" stroke="${lighter(color, 0.72)}" stroke-width="2" fill="none"/>${braces}
<path d="M60 82q18-12 34-5" stroke="#fff" stroke-opacity=".45" stroke-width="5" stroke-linecap="round" fill="none"/>
${sparkle(150, 66, 15)}${sparkle(128, 44, 8)}`;
};

/**
 * Takes four random numbers in a fixed order: skin, hair, wrap or no wrap, and the extra. The long
 * hair has to be painted first and the extra after the eyes, which is why `top` and `extra` are
 * prepared beforehand and put in at different places.
 */
const face = ({ color, accent, chance }: Brush) => {
  const skin = pick(SKINS, chance());
  // Chosen even when a wrap hides the hair, because the eyebrows are a darker shade of it.
  const hair = pick(HAIR, chance());
  // Decides two things that must agree: what lies on top of the head, and whether long hair is
  // painted behind it.
  const isWrapped = chance() < 0.5;
  // The wrap is tinted from the accent with two folds drawn over it; the other shape is a fringe
  // in the same colour as the long hair, so that both read as one head of hair.
  const top = isWrapped
    ? `<path d="M52 78c-6-44 30-60 52-56 30 2 50 24 44 58-20-18-70-22-96-2z" fill="${lighter(accent, 0.55)}"/><path d="M62 60c20-16 60-18 80 4M84 26c14 10 20 22 20 34" stroke="${lighter(accent, 0.25)}" stroke-width="3" fill="none"/>`
    : `<path d="M54 92c-4-40 20-62 48-62 30 0 50 22 44 64-6-26-22-36-40-40-16 14-40 14-52 38z" fill="${hair}"/>`;
  // Dots of cream on forehead, cheeks and chin, cucumber slices, or a drop beside the face. The
  // slices are centred on y 96, where the closed eyes are drawn, and cover them only because the
  // extra is painted later.
  const extra = pick(
    [
      `<circle cx="72" cy="106" r="4" fill="#fff"/><circle cx="128" cy="106" r="4" fill="#fff"/><circle cx="100" cy="72" r="4" fill="#fff"/><circle cx="100" cy="136" r="4" fill="#fff"/>`,
      `<ellipse cx="82" cy="96" rx="14" ry="10" fill="#9ccf8f"/><ellipse cx="82" cy="96" rx="9" ry="6" fill="#d5efc8"/><ellipse cx="118" cy="96" rx="14" ry="10" fill="#9ccf8f"/><ellipse cx="118" cy="96" rx="9" ry="6" fill="#d5efc8"/>`,
      `<path d="M150 84c8 12 12 18 6 25-4 4-10 2-12-3-2-6 2-12 6-22z" fill="${lighter(color, 0.45)}"/>`,
    ],
    chance(),
  );
  // From back to front: long hair, neck, face, hair or wrap, features, extra and shoulders. The
  // neck is mixed from the skin colour so that the chin stands out against it. The shoulders come
  // late to cover the foot of the neck and the ends of the hair. They run down to y 280 and the
  // hair to y 260, past the square of 200, so that no lower edge shows inside the picture.
  return `${isWrapped ? '' : `<path d="M100 26c36 0 54 26 54 62 0 60 6 100 14 172H32c8-72 14-112 14-172 0-36 18-62 54-62z" fill="${hair}"/>`}
<path d="M84 130h32v28c14 12 30 14 44 30H40c14-16 30-18 44-30z" fill="${mix(skin, '#b06a4a', 0.14)}"/>
<path d="M58 88c0-34 18-50 42-50s42 16 42 50c0 36-20 62-42 62s-42-26-42-62z" fill="${skin}"/>${top}
<path d="M74 96q8 7 16 0M110 96q8 7 16 0" stroke="#3a2a26" stroke-width="3" stroke-linecap="round" fill="none"/>
<path d="M72 84q9-6 18-2M110 82q9-4 18 2" stroke="${darker(hair, 0.1)}" stroke-width="3" stroke-linecap="round" fill="none"/>
<path d="M100 98q4 12-2 16" stroke="${mix(skin, '#a85b3c', 0.4)}" stroke-width="2.5" stroke-linecap="round" fill="none"/>
<path d="M88 126q12 9 24 0-12-6-24 0z" fill="#d4606c"/><circle cx="72" cy="112" r="8" fill="#ee8f8a" opacity=".35"/><circle cx="128" cy="112" r="8" fill="#ee8f8a" opacity=".35"/>${extra}
<path d="M16 280c0-90 26-112 58-122 14 14 38 14 52 0 32 10 58 32 58 122z" fill="${lighter(accent, 0.72)}"/>${sparkle(164, 52, 10)}`;
};

/**
 * A pump bottle with a jar before it and a leaf behind. Its only random number sets the colour of
 * the glass.
 */
const bottle = ({ color, accent, chance }: Brush) => {
  // The random number is the amount of the mix, so the glass can take many shades made from the
  // two colours and not just a few fixed ones. Neck, pump and the drop on the label are derived
  // from it and change along.
  const glass = mix(color, accent, chance());
  // The leaf is painted first and its foot, at y 126, disappears under the lid of the jar, which
  // starts at y 124. The lid spans x 112 to 168 and the jar 114 to 166, so it sticks out by 2 on
  // both sides; moving the jar means moving both.
  return `${shadow(100, 172, 64)}<path d="M132 118c6-34 30-46 46-44 0 26-14 48-42 52z" fill="#8bbf86"/><path d="M134 122c10-20 22-32 40-44" stroke="#5f9a60" stroke-width="2.5" fill="none"/>
<rect x="64" y="76" width="52" height="94" rx="13" fill="${glass}"/><rect x="64" y="76" width="17" height="94" rx="8.5" fill="#fff" opacity=".25"/>
<rect x="78" y="58" width="24" height="20" fill="${darker(glass, 0.35)}"/><rect x="82" y="26" width="16" height="34" rx="8" fill="${darker(glass, 0.5)}"/>
<rect x="72" y="108" width="36" height="34" rx="5" fill="#fff" opacity=".92"/><path d="M90 114c7 9 9 13 4 18-3 2-7 1-8-2-1-5 2-9 4-16z" fill="${glass}"/>
<rect x="114" y="134" width="52" height="36" rx="9" fill="#fff"/><rect x="112" y="124" width="56" height="15" rx="6" fill="${lighter(accent, 0.25)}"/>${sparkle(44, 70, 12)}${sparkle(150, 40, 8)}`;
};

/**
 * Takes two random numbers: the first tints the heart, the second chooses between a cross and a
 * stethoscope.
 */
const heart = ({ color, accent, chance }: Brush) => {
  // The factor keeps the amount of the scene's colour below 0.15 for a `chance` under 1, so the
  // heart stays red whatever the colour is.
  const red = mix('#ec5b6b', color, chance() * 0.15);
  // The pulse line leaves y 112 and comes back to it: its steps of -20, 42, -56 and 34 add up to
  // 0. A changed peak needs another step changed with it, or the two flat ends no longer lie at
  // the same height. It is painted over the heart and runs from x 22 to x 178.
  return `${shadow(100, 172, 50)}<path d="M100 164C40 124 26 96 34 70c8-26 46-32 66-2 20-30 58-24 66 2 8 26-6 54-66 94z" fill="${red}"/>
<path d="M50 84c0-16 12-24 24-22" stroke="#fff" stroke-opacity=".55" stroke-width="8" stroke-linecap="round" fill="none"/>
<path d="M22 112h46l10-20 14 42 14-56 12 34h60" stroke="#fff" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round" fill="none"/>
${chance() < 0.5 ? `<path d="M150 34v22M139 45h22" stroke="${accent}" stroke-width="8" stroke-linecap="round"/>` : `<circle cx="152" cy="44" r="11" fill="none" stroke="${accent}" stroke-width="6"/><path d="M152 55c0 20-8 26-16 30" stroke="${accent}" stroke-width="5" fill="none" stroke-linecap="round"/>`}`;
};

/**
 * A shield with a cross and a syringe in front. The template is worked out from left to right, so
 * the first random number sets the angle and the second the shift; 0.5 for both gives 45 degrees
 * and 5 units. The shift stands after the rotation and so moves the syringe along its own tilted
 * axis, not straight down. The half with the white film repeats the right edge of the shield's
 * outline.
 */
const shield = ({ color, accent, chance }: Brush) =>
  `${shadow(100, 176, 46)}<path d="M100 28c20 14 40 18 58 18 2 56-12 98-58 122C54 144 40 102 42 46c18 0 38-4 58-18z" fill="${color}"/><path d="M100 28c20 14 40 18 58 18 2 56-12 98-58 122z" fill="#fff" opacity=".16"/>
<path d="M100 66v54M73 93h54" stroke="#fff" stroke-width="15" stroke-linecap="round"/>
<g transform="rotate(${38 + chance() * 14} 140 140) translate(0 ${chance() * 10})"><rect x="128" y="98" width="24" height="62" rx="5" fill="#fff" stroke="${lighter(accent, 0.3)}" stroke-width="3"/><rect x="131" y="124" width="18" height="33" rx="3" fill="${lighter(accent, 0.25)}"/><path d="M140 160v26M134 98h12M140 98V82M130 82h20" stroke="${darker(accent, 0.2)}" stroke-width="4" stroke-linecap="round"/></g>`;

/**
 * Uses one random number for each window, so twelve of them on each call.
 */
const hospital = ({ color, accent, chance }: Brush) => {
  // Four columns of three windows, built column by column, each lit with a chance of 0.35, which
  // makes about four lit windows on average. The columns at 70 and 118 straddle the sides of the
  // tower, at x 76 and x 124.
  const windows = [46, 70, 118, 142]
    .flatMap((x) => [86, 108, 130].map((y) => ({ x, y, isLit: chance() < 0.35 })))
    .map(
      ({ x, y, isLit }) =>
        `<rect x="${x}" y="${y}" width="14" height="13" rx="3" fill="${isLit ? '#ffe3a0' : lighter(color, 0.72)}"/>`,
    );
  // The windows follow both parts of the building, as the tower would otherwise cut off the inner
  // columns. The door starts at y 132 between x 87 and x 113, where the columns leave room for it.
  // The bushes come last and hide the corners of the wall.
  return `${shadow(100, 172, 84)}<rect x="34" y="74" width="132" height="96" rx="7" fill="#fff"/><rect x="76" y="38" width="48" height="132" rx="7" fill="${lighter(color, 0.86)}"/>${windows.join('')}
<circle cx="100" cy="64" r="16" fill="${mix(color, accent, 0.3)}"/><path d="M100 55v18M91 64h18" stroke="#fff" stroke-width="6" stroke-linecap="round"/>
<rect x="87" y="132" width="26" height="38" rx="4" fill="${lighter(color, 0.3)}"/><path d="M100 132v38" stroke="#fff" stroke-width="2.5"/><rect x="78" y="122" width="44" height="9" rx="4" fill="${accent}"/>
<circle cx="26" cy="144" r="17" fill="#84bd88"/><rect x="23.500" y="152" width="5" height="20" fill="#7a5a42"/><circle cx="176" cy="150" r="13" fill="#9bcb92"/><rect x="173.500" y="156" width="5" height="16" fill="#7a5a42"/>`;
};

/**
 * Takes two random numbers, one for the iris and one for what stands below the eye.
 */
const eye = ({ color, accent, chance }: Brush) => {
  const iris = pick(['#5a8fc7', '#7a5136', '#4d8f73', '#8a6a3c'], chance());
  // Either a pair of glasses or two dashed lines like a row of text. Both keep below y 134, clear
  // of the eye, whose lower edge lies at about y 130 in the middle.
  const lines =
    chance() < 0.5
      ? `<g fill="none" stroke="${darker(color, 0.35)}" stroke-width="6"><circle cx="62" cy="158" r="20"/><circle cx="132" cy="158" r="20"/><path d="M82 154q15-8 30 0M42 152l-14-8M152 152l14-8"/></g>`
      : `<path d="M46 160h108M62 174h76" stroke="${lighter(accent, 0.2)}" stroke-width="7" stroke-linecap="round" stroke-dasharray="14 10"/>`;
  // Twelve strokes, 30 degrees apart, make the full turn around the centre of the iris at 100 88.
  // Each runs from 18 to 31 units away from it, between the pupil with radius 17 and the edge of
  // the iris at 37; other radii need other strokes. The upper lid repeats the first curve of the
  // white, so the two have to be changed together.
  return `<path d="M16 90c40-58 128-58 168 0-40 54-128 54-168 0z" fill="#fff"/><circle cx="100" cy="88" r="37" fill="${iris}"/><circle cx="100" cy="88" r="37" fill="none" stroke="${darker(iris, 0.4)}" stroke-width="4"/>
<g stroke="${lighter(iris, 0.35)}" stroke-width="2">${Array.from({ length: 12 }, (_, index) => `<path d="M100 70v-13" transform="rotate(${index * 30} 100 88)"/>`).join('')}</g><circle cx="100" cy="88" r="17" fill="#14202c"/><circle cx="111" cy="76" r="8" fill="#fff"/>
<path d="M16 90c40-58 128-58 168 0" fill="none" stroke="${darker(color, 0.45)}" stroke-width="7" stroke-linecap="round"/><path d="M40 58l-9-13M70 42l-5-16M100 36V19M130 42l5-16M160 58l9-13" stroke="${darker(color, 0.45)}" stroke-width="5" stroke-linecap="round"/>${lines}`;
};

/**
 * A pile of stones with leaves behind it and a flower in front. The only random number chooses the
 * middle of the flower.
 */
const leaf = ({ color, accent, chance }: Brush) => {
  // Grey mixed with the scene's colour, from which the three stones get their shades: darker at
  // the bottom, lighter at the top.
  const stone = mix('#7d8894', color, 0.2);
  // Six petals, 60 degrees apart, turned around 146 136. The upright one reaches from y 100 to y
  // 136, so all of them meet in that point, and the circle painted there afterwards hides where
  // they overlap.
  const flower = Array.from(
    { length: 6 },
    (_, index) => `<ellipse cx="146" cy="118" rx="9" ry="18" fill="#fff" transform="rotate(${index * 60} 146 136)"/>`,
  ).join('');
  // The stones are painted from the bottom up, so that each lies on the one below it. The flower
  // comes after them because its petals reach over the edge of the lowest stone.
  return `${shadow(100, 174, 74)}<path d="M64 84C36 74 26 48 32 24c26 4 44 26 44 56z" fill="#7db27a"/><path d="M72 84C70 56 84 34 108 26c10 26-2 50-28 62z" fill="#9ccb8f"/><path d="M36 30c12 18 24 34 34 58M104 34C92 50 82 66 76 86" stroke="#5b9160" stroke-width="2.5" fill="none"/>
<ellipse cx="76" cy="156" rx="54" ry="17" fill="${darker(stone, 0.15)}"/><ellipse cx="78" cy="128" rx="42" ry="15" fill="${stone}"/><ellipse cx="74" cy="103" rx="30" ry="13" fill="${lighter(stone, 0.3)}"/><ellipse cx="64" cy="98" rx="12" ry="4" fill="#fff" opacity=".4"/>
${flower}<circle cx="146" cy="136" r="8" fill="${chance() < 0.5 ? '#f2c14e' : accent}"/>`;
};

/**
 * Someone seen from behind, with rings around a spot on the body. Takes three random numbers:
 * skin, hair and the spot.
 */
const body = ({ color, accent, chance }: Brush) => {
  const skin = pick(SKINS, chance());
  const hair = pick(HAIR, chance());
  // The neck, one shoulder or the middle of the back. The outer ring reaches 31.5 units from the
  // spot with its stroke, so a new place needs that much room to the edge: 160 + 31.5 still lies
  // within 200.
  const [x, y] = pick(
    [
      [100, 98],
      [136, 122],
      [100, 160],
    ],
    chance(),
  );
  // Taken into a constant because the folds of the shirt are a darker shade of the same colour.
  const shirt = lighter(color, 0.15);
  // The neck overlaps the shirt, the hair overlaps the neck, and the ears follow the hair. The
  // rings come last. Their group sets the accent as stroke, which only the inner ring keeps, as
  // the two outer ones set white themselves. Radii of 9, 19 and 29 with strokes 5 wide leave gaps
  // of 5 between them. The shirt goes on to y 290 so that its hem stays out of the picture.
  return `<path d="M14 290c-2-110 8-150 40-164 16-7 28-10 34-20h24c6 10 18 13 34 20 32 14 42 54 40 164z" fill="${shirt}"/><path d="M46 290c2-50 0-84-6-106M154 290c-2-50 0-84 6-106" stroke="${darker(shirt, 0.18)}" stroke-width="4" fill="none"/>
<path d="M84 70h32v34c4 8-4 18-16 18s-20-10-16-18z" fill="${mix(skin, '#b06a4a', 0.18)}"/><path d="M70 52c0-26 13-38 30-38s30 12 30 38-12 36-30 36-30-10-30-36z" fill="${hair}"/><circle cx="100" cy="14" r="12" fill="${hair}"/><ellipse cx="70" cy="60" rx="5" ry="9" fill="${skin}"/><ellipse cx="130" cy="60" rx="5" ry="9" fill="${skin}"/>
<g fill="none" stroke="${accent}" stroke-width="5"><circle cx="${x}" cy="${y}" r="9" fill="#fff"/><circle cx="${x}" cy="${y}" r="19" stroke="#fff" opacity=".75"/><circle cx="${x}" cy="${y}" r="29" stroke="#fff" opacity=".4"/></g>`;
};

/**
 * A laser handpiece above a curve of skin. The first random number chooses the skin, the second
 * the tilt of the handpiece.
 */
const laser = ({ color, accent, chance }: Brush) => {
  const skin = pick(SKINS, chance());
  // The hairs are left out between x 44 and x 152, where the beam falls, so that patch looks
  // treated. The sine lifts the roots along with the curve of the skin: at x 44 the root lies at
  // about y 139.8, some 5 units under the skin's edge, and the tip 12 higher sticks out above it.
  // A flatter or steeper curve of skin needs another factor than 16.
  const hairs = [28, 44, 152, 168, 182].map(
    (x) => `<path d="M${x} ${150 - Math.sin((x / 200) * Math.PI) * 16}q2-8 7-12"/>`,
  );
  // The skin runs from x -60 to x 260 and down to y 290, so that only its upper edge is seen. The
  // handpiece turns by 6 to 16 degrees around 101 92, the middle of the beam's upper end, and
  // therefore stays on the beam at each angle. It is painted after the beam and hides where the
  // two join.
  return `<path d="M-60 290v-124q160-72 320 0v124z" fill="${skin}"/><path d="M-60 182q160-72 320 0" stroke="#fff" stroke-opacity=".35" stroke-width="7" fill="none"/><g stroke="#5a463c" stroke-width="2.5" stroke-linecap="round" fill="none">${hairs.join('')}</g>
<path d="M84 92h34l18 42q-36-8-70 0z" fill="${accent}" opacity=".55"/><ellipse cx="101" cy="133" rx="35" ry="6" fill="#fff" opacity=".85"/>
<g transform="rotate(${6 + chance() * 10} 101 92)"><path d="M80 92V62q0-10 10-12l10-38q4-14 20-14h44q18 0 18 17t-18 17h-30l-10 28q2 2 2 6v26z" fill="#fff"/><path d="M76 82h54v14H76z" fill="${color}"/><path d="M124 6h42" stroke="${lighter(color, 0.5)}" stroke-width="8" stroke-linecap="round"/><circle cx="108" cy="52" r="6" fill="${accent}"/></g>${sparkle(150, 112, 13)}${sparkle(52, 108, 9)}`;
};

/**
 * A waist with a measuring tape around it. Only the skin is random; clothes and tape follow the
 * two colours of the brush.
 */
const waist = ({ color, accent, chance }: Brush) => {
  const skin = pick(SKINS, chance());
  // The marks on the tape are one path in which each move starts from the end of the mark before:
  // down 9 and then 6 up gives a mark that starts 3 lower. That way they follow the sag of the
  // tape, from y 80 at the left to y 85 in the middle, 12 units apart. Changing the length of one
  // mark shifts all the later ones. The hanging end has the same tint as the band, so both look
  // like one tape.
  return `<path d="M40-30h120c6 50-16 66-18 96-2 36 30 60 32 134H26c2-74 34-98 32-134-2-30-24-46-18-96z" fill="${skin}"/><path d="M36-30h128c2 30-4 46-10 60-30 12-78 12-108 0-6-14-12-30-10-60z" fill="${color}"/><path d="M30 170c40 16 100 16 140 0l6 60H24z" fill="${darker(color, 0.1)}"/>
<path d="M100 112v10" stroke="${mix(skin, '#a85b3c', 0.5)}" stroke-width="5" stroke-linecap="round"/><path d="M54 76c26 12 66 12 92 0l2 18c-30 12-66 12-96 0z" fill="${lighter(accent, 0.15)}"/><path d="M64 80v9m12-6v10m12-8v9m12-9v10m12-10v9m12-10v9m12-12v10" stroke="#fff" stroke-width="3"/><path d="M128 88c12 14 8 34 22 44" stroke="${lighter(accent, 0.15)}" stroke-width="15" fill="none" stroke-linecap="round"/>${sparkle(176, 60, 12)}`;
};

/** Each scene fills a square of 200 by 200. */
export const scenes: Record<Scene, (brush: Brush) => string> = {
  tooth,
  smile,
  face,
  bottle,
  heart,
  shield,
  hospital,
  eye,
  leaf,
  body,
  laser,
  waist,
};
