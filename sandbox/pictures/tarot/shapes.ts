/*
 * Draws the parts of a card's picture as strings of SVG markup. Callers join them in painting
 * order, since later parts cover earlier ones. The landscape parts span the whole width, while
 * smaller objects take a position. A figure is built upward from feet at (0, 0), so its heights
 * are negative, and is then moved and scaled as one group.
 */
import { darker } from '../colors';

/** Where the ground usually begins. The picture on a card is 186 by 234. */
const HORIZON = 176;

export const GOLD = '#f3c860';
export const SKIN = '#f3cfae';

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const sky = (top: string, bottom: string) =>
  `<defs><linearGradient id="sky" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="186" height="234" fill="url(#sky)"/>`;

/**
 * `y` must be at least 172. The nearer band ends at `y + 62`, so a smaller value leaves a strip at
 * the bottom of the card uncovered. The usual 176 gives 238, past the edge at 234.
 */
export const ground = (color: string, y = HORIZON) =>
  `<path d="M0 ${y}q46-14 93-2t93-4v66H0z" fill="${color}"/><path d="M0 ${y + 24}q60-12 110 0t76-2v40H0z" fill="${darker(color, 0.16)}"/>`;

/**
 * The snow caps begin at the first two summits, (34, y - 58) and (90, y - 74), so a change to the
 * outline has to move them too.
 */
export const peaks = (color: string, y = HORIZON) =>
  `<path d="M-10 ${y + 8}l44-66 26 36 30-52 36 58 24-34 46 58z" fill="${color}"/><path d="M34 ${y - 58}l10 14-9 5-9 5zM90 ${y - 74}l11 18-10 4-12 3z" fill="#fff" opacity=".85"/>`;

export const star = (x: number, y: number, radius: number, color = GOLD, points = 5, depth = 0.42) => {
  // Tips and notches alternate, hence two corners for each point.
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    // Angle 0 points right and y grows downward, so a quarter turn back puts the first tip on top.
    // Five points with radius 21 around (0, 0) begin with "0.0 -21.0" and "5.2 -7.1".
    const angle = (index * Math.PI) / points - Math.PI / 2;
    const reach = index % 2 ? radius * depth : radius;
    return `${(x + Math.cos(angle) * reach).toFixed(1)} ${(y + Math.sin(angle) * reach).toFixed(1)}`;
  });
  return `<path d="M${corners.join('L')}z" fill="${color}"/>`;
};

/**
 * The notches between the rays lie at 1.75 * 0.62 = 1.085 times the radius, just outside the disc,
 * which therefore never covers them.
 */
export const sun = (x: number, y: number, radius: number, color = GOLD) =>
  `${star(x, y, radius * 1.75, color, 12, 0.62)}<circle cx="${x}" cy="${y}" r="${radius}" fill="#ffe7a3"/>`;

/**
 * Drawn for a radius of 10, then scaled. The arc flags have no separators: `104` means the flags 1
 * and 0, then x = 4.
 */
export const moon = (x: number, y: number, radius: number) =>
  `<path transform="translate(${x} ${y}) scale(${radius / 10})" d="M4-9.200A10 10 0 104 9.2 11 11 0 014-9.200z" fill="#fdf3cf"/>`;

export const cloud = (x: number, y: number, scale = 1, color = '#fff') =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M-26 10a10 10 0 012-20 15 15 0 0127-5 12 12 0 0119 9A9 9 0 0124 10z" fill="${color}"/>`;

export const infinity = (x: number, y: number, color = GOLD) =>
  `<path transform="translate(${x} ${y})" d="M0 0C-6-8-16-8-16 0S-6 8 0 0 16-8 16 0 6 8 0 0z" fill="none" stroke="${color}" stroke-width="4"/>`;

export const pillar = (x: number, color: string) =>
  `<path d="M${x - 13} 34h26v10h-4v146h6v14h-30v-14h6V44h-4z" fill="${color}"/><path d="M${x - 4} 48v140M${x + 4} 48v140" stroke="#0b1a2b" stroke-opacity=".15" stroke-width="2"/>`;

/**
 * The second wing mirrors the first through its id, and both inherit the fill of the group.
 */
export const wings = (x: number, y: number, color = '#fff') =>
  `<g transform="translate(${x} ${y})" fill="${color}"><path id="wing" d="M4 0C20-30 52-34 66-22 60-14 62-10 68-4 58 0 58 6 58 12 42 12 20 18 4 16z"/><use href="#wing" transform="scale(-1 1)"/></g>`;

/**
 * Takes no position because it is measured from a person's feet: its base at -93 overlaps the top
 * of the head at -95.5. Pass it as `wears`.
 */
export const crown = () => `<path d="M-10-93l-2-14 7 6 5-9 5 9 7-6-2 14z" fill="${GOLD}"/>`;

type Hand = [x: number, y: number];

type Person = {
  x: number;
  y: number;
  /** With 1, the person is 100 units high. */
  scale: number;
  robe: string;
  hair?: string;
  /** The position of the hands, measured from the feet and before scaling. */
  left?: Hand;
  /**
   * Left and right are those of the picture: this arm starts at x = 13, the other at -13.
   */
  right?: Hand;
  /** Further drawings in the same units: `wears` over the person, `behind` below. */
  wears?: string;
  behind?: string;
};

export const person = ({ x, y, scale, robe, hair, left, right, wears = '', behind = '' }: Person) => {
  // The curve's control point is the middle between shoulder and hand, moved 5 outward and 5 down
  // to bend the elbow. From the shoulder at -13 to a hand at (-30, -40) it is (-26.5, -48).
  const arm = ([handX, handY]: Hand, shoulder: number) =>
    `<path d="M${shoulder}-66Q${(shoulder + handX) / 2 + Math.sign(shoulder) * 5} ${(handY - 66) / 2 + 5} ${handX} ${handY}" fill="none" stroke="${darker(robe, 0.14)}" stroke-width="9" stroke-linecap="round"/><circle cx="${handX}" cy="${handY}" r="4.6" fill="${SKIN}"/>`;
  // The order is the layering: back hair lies under the robe and head, the fringe over the head,
  // and the arms over the robe. Without `hair`, both hair parts are left out.
  return `<g transform="translate(${x} ${y}) scale(${scale})">${behind}${hair ? `<path d="M-11-86c0-17 22-17 22 0l3 22h-28z" fill="${hair}"/>` : ''}
<path d="M0-76c-12 0-16 9-18 24L-27 0h54l-9-52C16-67 12-76 0-76z" fill="${robe}"/><path d="M-3-74L-9 0h7zM6-70l8 70h5z" fill="#fff" opacity=".14"/><circle cy="-86" r="9.5" fill="${SKIN}"/>${hair ? `<path d="M-10-87c0-14 20-14 20 0-6-5-14-6-20 0z" fill="${hair}"/>` : ''}
${left ? arm(left, -13) : ''}${right ? arm(right, 13) : ''}${wears}</g>`;
};
