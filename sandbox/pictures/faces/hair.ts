/*
 * Builds hairstyles as two pieces of SVG markup, so that a head can be drawn between them. Large
 * shapes are joined from path fragments: `back` adds a lower edge from `ENDS` to the outline of
 * the head, and the fringes lead over the shared `DOME` and return along the hairline. Each
 * fragment goes on from the point where the one before it stopped, so their end points have to fit
 * together. The table of styles then combines these parts through `cut` or `short`, which also add
 * the highlight.
 */
import { darker, lighter } from '../colors';
import { times } from '../tarot/shapes';

/**
 * The hair behind the face and in front of it. The middle of the face is at x = 200, the brows are at y = 200 and the chin at y =
 * 318.
 */
type Hair = { back: string; front: string };

const filled = (color: string, path: string) => `<path d="${path}" fill="${color}"/>`;

/** The lower edge of the hair, from left to right. */
const ENDS = {
  // An edge continues from the point (104, 220) that `back` has reached and finishes on the right,
  // from where `back` climbs to (296, 220).
  straight: (y: number) => `L96 ${y}L304 ${y}`,
  round: (y: number) => `L98 ${y - 16}Q104 ${y + 6} 138 ${y + 4}L262 ${y + 4}Q296 ${y + 6} 302 ${y - 16}`,
  steps: (y: number) =>
    `L92 ${y - 60}L108 ${y - 52}L100 ${y - 22}L124 ${y - 18}L122 ${y}L278 ${y}L276 ${y - 18}L300 ${y - 22}L292 ${y - 52}L308 ${y - 60}`,
  wild: (y: number) =>
    `L78 ${y - 70}L100 ${y - 62}L80 ${y - 26}L108 ${y - 28}L104 ${y + 8}L138 ${y - 14}L150 ${y + 12}L250 ${y + 12}L262 ${y - 14}L296 ${y + 8}L292 ${y - 28}L320 ${y - 26}L300 ${y - 62}L322 ${y - 70}`,
  out: (y: number) =>
    `Q104 ${y - 50} 62 ${y - 26}Q92 ${y + 6} 132 ${y}L268 ${y}Q308 ${y + 6} 338 ${y - 26}Q296 ${y - 50} 296 ${y - 90}`,
  // Uses relative curves, unlike the other edges. Three waves go down a third of the distance
  // each: with `y` = 410 that is 63.3 units, from 220 to 410. Two waves climb on the right, and
  // `back` draws the last third as a straight line. `y` has to be more than 220, because a
  // negative distance after the written minus sign would give an invalid path.
  waves: (y: number) =>
    `q-24 ${(y - 220) / 4} -2 ${(y - 220) / 3}q-22 ${(y - 220) / 5} 2 ${(y - 220) / 3}q-18 ${(y - 220) / 6} 8 ${(y - 220) / 3}L296 ${y}q26 -${(y - 220) / 6} 6 -${(y - 220) / 3}q24 -${(y - 220) / 5} 0 -${(y - 220) / 3}`,
};

/**
 * The outline goes from the crown down the left side, along the chosen edge and up the right side.
 * Edges drawn from right to left would make it cross itself.
 */
const back = (color: string, y: number, ends: keyof typeof ENDS) =>
  filled(color, `M200 78C128 78 102 130 104 220${ENDS[ends](y)}L296 220C298 130 272 78 200 78z`);

/** Hair close to the head, where the rest is tied up. */
const tied = (color: string) => filled(color, 'M200 80C134 80 108 130 114 232L286 232C292 130 266 80 200 80z');

/**
 * Starts wherever the path before it is, near the left temple, and ends at (282, 236). What
 * follows has to lead back to the left, since the fill closes the shape there.
 */
const DOME = 'C104 130 138 84 200 84C262 84 296 130 282 236';

const FRINGES = {
  middle: `M118 236${DOME}C276 168 246 122 200 108C154 122 124 168 118 236z`,
  side: `M118 236${DOME}C278 178 240 146 164 112C138 140 124 180 118 236z`,
  straight: `M118 236${DOME}L274 190Q200 200 126 190z`,
  high: `M118 236${DOME}L268 162Q200 172 132 162z`,
  curtain: `M116 244${DOME}C282 214 252 190 236 160Q214 142 200 110Q186 142 164 160C148 190 118 214 116 244z`,
  soft: `M118 222${DOME}L276 186L258 192L246 176L226 190L206 172L186 188L166 174L152 192L128 184z`,
};

/**
 * The kinds differ in how much forehead they leave bare: in the middle, `straight` comes down to y
 * = 195, just above the brows, and `high` to 167.
 */
const fringe = (color: string, kind: keyof typeof FRINGES) => filled(color, FRINGES[kind]);

/** Curls around the head and down to `y`. */
const curls = (color: string, y: number, size: number) => {
  // Odd and even indexes alternate between the plain and a lighter colour, which keeps
  // neighbouring curls distinguishable.
  const ring = (x: number, at: number, index: number) =>
    `<circle cx="${x.toFixed(0)}" cy="${at.toFixed(0)}" r="${size}" fill="${index % 2 ? color : lighter(color, 0.1)}"/>`;
  const top = times(11, (index) => {
    // Angles from π to 2π pass over the top, as y grows downwards in SVG: index 0 is at (108,
    // 180), index 5 at (200, 88) and index 10 at (292, 180).
    const angle = Math.PI + (index / 10) * Math.PI;
    return ring(200 + Math.cos(angle) * 92, 180 + Math.sin(angle) * 92, index);
  });
  // Rows are 1.3 radii apart, so the curls overlap. For `y` = 360 and `size` = 27 that is 170 /
  // 35.1, rounded to 5 rows; the last has its centre at about 330 and its lower edge near 357.
  const rows = Math.round((y - 190) / (size * 1.3));
  const sides = times(rows, (index) => {
    const at = 190 + index * size * 1.3;
    // Odd rows stand out by half a radius on both sides, for an uneven outline. The inner curls
    // stay in place and take `index + 1`, so they have the other colour than the outer ones beside
    // them.
    const shift = index % 2 ? size * 0.5 : 0;
    return (
      ring(106 - shift, at, index) +
      ring(294 + shift, at, index) +
      ring(128, at + 8, index + 1) +
      ring(272, at + 8, index + 1)
    );
  });
  return top + sides;
};

const shine = (color: string) =>
  `<path d="M140 130Q166 104 204 102" stroke="${lighter(color, 0.28)}" stroke-width="7" stroke-linecap="round" fill="none" opacity=".7"/>`;

/**
 * Seven overlapping ellipses swing 5 units to either side of `x`. The last is centred at y = 406
 * and ends at 422, just above the band at 424, so another number of them means moving the band.
 */
const braid = (x: number, color: string) =>
  `${times(
    7,
    (index) =>
      `<ellipse cx="${x + (index % 2 ? 5 : -5)}" cy="${262 + index * 24}" rx="19" ry="16" fill="${index % 2 ? color : darker(color, 0.16)}"/>`,
  )}<rect x="${x - 12}" y="424" width="24" height="9" rx="4" fill="#f28cb1"/>`;

const tail = (color: string) =>
  filled(color, 'M236 96C330 60 350 190 336 330C330 372 306 388 296 384C316 320 306 190 250 122z');

/**
 * The two strands are centred by starting left of 200 by half their width: for a size of 42, the
 * upper one goes from 174.8 to 225.2.
 */
const bun = (color: string, y: number, size: number) =>
  `<circle cx="200" cy="${y}" r="${size}" fill="${color}"/><path d="M${200 - size * 0.6} ${y}q${size * 0.6} -${size} ${size * 1.2} 0M${200 - size * 0.5} ${y + 8}q${size * 0.5} -${size * 0.6} ${size} 0" stroke="${lighter(color, 0.2)}" stroke-width="3" fill="none"/>`;

const loose = (color: string) =>
  `<path d="M126 190q-16 50 -4 96M276 190q14 40 2 84M170 62q-14 -16 -20 -6M232 60q12 -18 20 -8" stroke="${color}" stroke-width="6" stroke-linecap="round" fill="none"/>`;

/**
 * The back ends at y = 214, so nothing hangs beside the neck. `path` is the complete front shape,
 * not a fringe kind.
 */
const short = (color: string, path: string): Hair => ({
  back: filled(color, 'M200 86C140 86 114 130 118 214L282 214C286 130 260 86 200 86z'),
  front: filled(color, path) + shine(color),
});

const cut = (behind: string, over: string, color: string): Hair => ({ back: behind, front: over + shine(color) });

/** All hairstyles that the app offers, and a few more. */
export const cuts = {
  lob: (color) => cut(back(color, 368, 'round'), fringe(color, 'middle'), color),
  // The number is the height of the lower edge. 318 is level with the chin, and larger values give
  // longer hair.
  bob: (color) => cut(back(color, 318, 'round'), fringe(color, 'side'), color),
  layer_cut: (color) => cut(back(color, 396, 'steps'), fringe(color, 'middle'), color),
  curtain_bangs: (color) => cut(back(color, 400, 'round'), fringe(color, 'curtain'), color),
  soft_wave: (color) => cut(back(color, 410, 'waves'), fringe(color, 'side'), color),
  straight_long: (color) => cut(back(color, 446, 'straight'), fringe(color, 'middle'), color),
  // The tail comes before the tied hair, which then covers the place where it begins.
  ponytail: (color) => cut(tail(color) + tied(color), fringe(color, 'middle'), color),
  korean_perm: (color) => cut(tied(color) + curls(color, 360, 27), fringe(color, 'curtain'), color),
  wolf_cut: (color) => cut(back(color, 410, 'wild'), fringe(color, 'soft'), color),
  messy_bun: (color) => cut(bun(color, 66, 42) + tied(color), fringe(color, 'soft') + loose(color), color),
  half_up: (color) => cut(bun(color, 74, 25) + back(color, 404, 'waves'), fringe(color, 'middle'), color),
  pixie_cut: (color) =>
    short(color, `M118 226${DOME}C276 196 250 186 232 172C200 190 156 176 140 150C128 176 128 200 118 226z`),
  side_part: (color) => cut(back(color, 376, 'straight'), fringe(color, 'side'), color),
  blunt_cut: (color) => cut(back(color, 352, 'straight'), fringe(color, 'straight'), color),
  shag: (color) => cut(back(color, 360, 'wild'), fringe(color, 'curtain'), color),
  feather_cut: (color) => cut(back(color, 394, 'out'), fringe(color, 'curtain'), color),
  braids: (color) => cut(tied(color), fringe(color, 'middle') + braid(112, color) + braid(288, color), color),
  spiral_perm: (color) => cut(tied(color) + curls(color, 420, 17), fringe(color, 'soft'), color),
  // The two side locks reach from about y = 190 to 300. They belong to the front, as they have to
  // lie over the cheeks.
  hime_cut: (color) =>
    cut(
      back(color, 446, 'straight'),
      `${fringe(color, 'straight')}${filled(color, 'M112 190L142 186L142 300L108 300zM288 190L258 186L258 300L292 300z')}`,
      color,
    ),
  baby_bangs: (color) => cut(back(color, 330, 'straight'), fringe(color, 'high'), color),

  beehive: (color) =>
    cut(
      filled(color, 'M200 26C104 26 104 130 108 240L120 300L280 300L292 240C296 130 296 26 200 26z'),
      fringe(color, 'side'),
      color,
    ),
  afro: (color) =>
    cut(`<circle cx="200" cy="168" r="118" fill="${color}"/>${curls(color, 250, 25)}`, fringe(color, 'high'), color),
  crop: (color) =>
    short(
      color,
      'M118 212C106 120 150 78 208 78C266 78 294 126 282 212C276 186 268 168 256 156C216 168 168 160 146 150C132 166 124 186 118 212z',
    ),
  quiff: (color) =>
    short(
      color,
      'M118 208C112 150 122 120 148 112C146 74 226 58 268 92C288 112 290 160 282 208C276 178 270 162 258 150C222 140 170 152 142 152C130 166 124 184 118 208z',
    ),
  spikes: (color) =>
    short(
      color,
      'M112 220L92 150L122 152L106 92L150 112L156 50L196 92L228 44L244 98L292 70L280 130L314 136L288 220L268 172L244 184L222 160L196 186L172 160L150 184L134 172z',
    ),
} satisfies Record<string, (color: string) => Hair>;

export type Cut = keyof typeof cuts;
