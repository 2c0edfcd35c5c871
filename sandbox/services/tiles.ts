import { file } from '../http/replies';
import { route } from '../http/router';

/** One side of a tile, in points. */
const SIDE = 256;
/** The zoom at which a block of houses is one unit wide. */
const BLOCKS = 16;

const GROUND = '#f5f5f5';
const WATER = '#c9c9c9';
const PARK = '#e5e5e5';
const ROAD = '#ffffff';
const HIGHWAY = '#dadada';

/** The same for the same number, between 0 and 1. */
const chance = (seed: number) => {
  const value = Math.sin(seed * 127.1) * 43758.5453;
  return value - Math.floor(value);
};

/** A river that winds from north to south; `y` in blocks. */
const riverAt = (y: number) => 51_061 + 3 * Math.sin(y / 9) + 0.8 * Math.sin(y / 2.7);

/** A made-up town that goes on from tile to tile and from zoom to zoom. */
const drawTile = (z: number, x: number, y: number) => {
  const blocks = 2 ** (BLOCKS - z);
  const scale = SIDE / blocks;
  const left = x * blocks;
  const top = y * blocks;
  const step = Math.max(1, 2 ** Math.ceil(Math.log2(blocks / 6)));
  const first = (edge: number) => Math.floor(edge / step) * step;

  const lines: string[] = [];
  for (let street = first(left); street <= left + blocks + step; street += step) {
    const at = (street + 0.3 * step * chance(street)) * scale - left * scale;
    const isMain = street % (step * 4) === 0;
    lines.push(`<path d="M${at} 0V${SIDE}" stroke="${isMain ? HIGHWAY : ROAD}" stroke-width="${isMain ? 7 : 4}"/>`);
  }
  for (let street = first(top); street <= top + blocks + step; street += step) {
    const at = (street + 0.3 * step * chance(street + 0.5)) * scale - top * scale;
    const isMain = street % (step * 4) === 0;
    lines.push(`<path d="M0 ${at}H${SIDE}" stroke="${isMain ? HIGHWAY : ROAD}" stroke-width="${isMain ? 7 : 4}"/>`);
  }

  const banks = Array.from({ length: 21 }, (_, index) => {
    const down = ((index - 2) * SIDE) / 16;
    return `${(riverAt(top + down / scale) - left) * scale} ${down}`;
  });
  const park = chance(x * 31 + y) > 0.7 ? `<rect x="60" y="70" width="90" height="70" rx="10" fill="${PARK}"/>` : '';
  const river = `<path d="M${banks.join('L')}" stroke="${WATER}" stroke-width="${0.5 * scale}" fill="none"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}"><rect width="100%" height="100%" fill="${GROUND}"/>${park}${lines.join('')}${river}</svg>`;
};

export const tileRoutes = [
  route('GET', '/tiles/:z/:x/:y', ({ params }) =>
    file(drawTile(Number(params.z), Number(params.x), Number.parseInt(params.y, 10)), 'image/svg+xml'),
  ),
];
