/*
 * Draws the icons for the skin's attributes on a grid of 100 by 100 and returns them doubled, as
 * groups without a root element. That suits scannerPictures.ts, which puts them into a view of 200
 * by 200. The strings are built while the module loads, so the helpers must stand above the table.
 * The same shapes are also in scannerIcons.ts, and a change here doesn't reach them.
 */
import { star, times } from '../tarot/shapes';

const SKIN = '#f6cfae';

const sparkle = (x: number, y: number, size: number, color = '#ffc94a') => star(x, y, size, color, 4, 0.3);

/**
 * The tip is 30 above the given point and the round end 32 below it, both multiplied by size.
 */
const drop = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-30C14-8 20 2 20 12A20 20 0 01-20 12C-20 2-14-8 0-30z" fill="${color}"/>`;

/** A patch of skin under a magnifying glass. */
const patch = (marks: string, skin = SKIN) =>
  `<path d="M70 70L90 90" stroke="#8a93a8" stroke-width="11" stroke-linecap="round"/><circle cx="45" cy="45" r="36" fill="${skin}"/>${marks}<circle cx="45" cy="45" r="36" fill="none" stroke="#338bff" stroke-width="7"/><path d="M24 34q5-13 18-15" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".8"/>`;

/**
 * Places follow from the index alone, so the seven dots for acne sit where the first seven of the
 * fourteen pores do. Dot 2 is at 24 + 34 = 58 and 26 + 58 % 40 = 44.
 */
const dots = (count: number, size: number, color: string) =>
  times(
    count,
    (index) =>
      `<circle cx="${24 + ((index * 17) % 44)}" cy="${26 + ((index * 29) % 40)}" r="${size}" fill="${color}"/>`,
  );

/**
 * Each string lists its shapes from back to front; in the radiance icon the sparkle comes last, or
 * the pale disc would cover it.
 */
const icons: Record<string, string> = {
  'ai-atom': `<g fill="none" stroke="#905dff" stroke-width="5">${[0, 60, 120].map((turn) => `<ellipse cx="50" cy="50" rx="42" ry="17" transform="rotate(${turn} 50 50)"/>`).join('')}</g><circle cx="50" cy="50" r="11" fill="#338bff"/>${sparkle(82, 18, 12)}`,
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

/** The icons of the skin's attributes. */
export const skinIcons: Record<string, () => string> = Object.fromEntries(
  Object.entries(icons).map(([name, drawing]) => [name, () => `<g transform="scale(2)">${drawing}</g>`]),
);
