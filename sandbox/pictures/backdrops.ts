/*
 * Builds the SVG markup for the area behind a picture's content: a gradient over the full size
 * with translucent white shapes on top. Both functions return bare elements without an `<svg>`
 * root, so the caller has to supply one of the same width and height. Both name their gradient
 * "ground", so one document should hold a single result. The calls of `chance` run in a fixed
 * order, so adding or moving one shifts the values that later shapes get.
 */
import { pick } from '../world/random';
import { darker, lighter, mix } from './colors';
import type { Brush } from './scenes';

/** A light background in one of several patterns. */
export const backdrop = ({ color, accent, chance }: Brush, width: number, height: number) => {
  const [top, bottom] = [
    lighter(color, 0.72 + chance() * 0.1),
    lighter(mix(color, accent, 0.35), 0.42 + chance() * 0.16),
  ];
  // The gradient runs from `tilt` to 100 - `tilt` across the width: 20 gives 20% to 80%, 50 is
  // vertical and 80 leans the other way.
  const tilt = Math.round(chance() * 100);
  const side = Math.min(width, height);
  const [x, y] = [width * (0.2 + chance() * 0.6), height * (0.1 + chance() * 0.5)];
  const dots = () =>
    Array.from({ length: 16 }, (_, index) => {
      // Fills a grid of four by four, row by row: index 6 is column 2, row 1.
      const [column, row] = [index % 4, Math.floor(index / 4)];
      return `<circle cx="${x + column * side * 0.06}" cy="${y + row * side * 0.06}" r="${side * 0.009}"/>`;
    }).join('');
  // The patterns are functions, so markup is built just for the picked one, by the call at the
  // end.
  const pattern = pick(
    [
      () => `<g fill="#fff" opacity=".7">${dots()}</g>`,
      () =>
        `<g fill="none" stroke="#fff" stroke-width="${side * 0.012}" opacity=".45"><circle cx="${x}" cy="${y}" r="${side * 0.22}"/><circle cx="${x}" cy="${y}" r="${side * 0.34}"/><circle cx="${x}" cy="${y}" r="${side * 0.46}"/></g>`,
      () =>
        `<path d="M0 ${height * 0.72}q${width * 0.25} ${-side * 0.16} ${width * 0.5} 0t${width * 0.5} 0V${height}H0z" fill="#fff" opacity=".38"/><path d="M0 ${height * 0.84}q${width * 0.25} ${side * 0.12} ${width * 0.5} 0t${width * 0.5} 0V${height}H0z" fill="#fff" opacity=".45"/>`,
      () =>
        `<rect x="${width * 0.12}" y="${height * 0.1}" width="${width * 0.76}" height="${height * 1.1}" rx="${width * 0.38}" fill="#fff" opacity=".4"/>`,
    ],
    chance(),
  )();
  return `<defs><linearGradient id="ground" x1="${tilt}%" y1="0%" x2="${100 - tilt}%" y2="100%"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#ground)"/>${pattern}`;
};

/** A dark background for white text. */
export const poster = ({ color, accent, chance }: Brush, width: number, height: number) => {
  const [from, to] = [darker(color, 0.12), mix(lighter(color, 0.12), accent, 0.3)];
  // With at least 0.7 of the height around a centre at 0.55, the largest circle reaches past the
  // top and the bottom.
  const radius = height * (0.7 + chance() * 0.3);
  return `<defs><linearGradient id="ground" x2="1" y2=".4"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#ground)"/>
<g fill="#fff"><circle cx="${width * 0.8}" cy="${height * 0.55}" r="${radius}" opacity=".1"/><circle cx="${width * 0.8}" cy="${height * 0.55}" r="${radius * 0.66}" opacity=".14"/><circle cx="${width * (0.3 + chance() * 0.3)}" cy="${height * 1.05}" r="${height * 0.28}" opacity=".07"/></g>`;
};
