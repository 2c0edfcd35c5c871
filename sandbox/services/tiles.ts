import { file } from '../http/responses';
import { route } from '../http/router';

/** The side of a tile in pixels. */
const SIDE = 256;
/** The zoom level at which a tile shows one block of houses. */
const BLOCKS = 16;

const MAP_COLORS = { ground: '#f5f5f5', water: '#c9c9c9', park: '#e5e5e5', road: '#ffffff', highway: '#dadada' };
/** The colours of the satellite view. */
const SATELLITE_COLORS = { ground: '#5c6b55', water: '#33505c', park: '#3f5f3c', road: '#7d8275', highway: '#9a9a8c' };

/** A number between 0 and 1, always the same for one seed. */
const chance = (seed: number) => {
  const value = Math.sin(seed * 127.1) * 43758.5453;
  return value - Math.floor(value);
};

/** The position of a river that winds from north to south, in blocks. */
const riverAt = (y: number) => 51_061 + 3 * Math.sin(y / 9) + 0.8 * Math.sin(y / 2.7);

/** Draws a tile of an invented town. Its streets and its river continue on the next tile and at other zoom levels. */
const drawTile = (z: number, x: number, y: number, colors: typeof MAP_COLORS) => {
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
    lines.push(
      `<path d="M${at} 0V${SIDE}" stroke="${isMain ? colors.highway : colors.road}" stroke-width="${isMain ? 7 : 4}"/>`,
    );
  }
  for (let street = first(top); street <= top + blocks + step; street += step) {
    const at = (street + 0.3 * step * chance(street + 0.5)) * scale - top * scale;
    const isMain = street % (step * 4) === 0;
    lines.push(
      `<path d="M0 ${at}H${SIDE}" stroke="${isMain ? colors.highway : colors.road}" stroke-width="${isMain ? 7 : 4}"/>`,
    );
  }

  const banks = Array.from({ length: 21 }, (_, index) => {
    const down = ((index - 2) * SIDE) / 16;
    return `${(riverAt(top + down / scale) - left) * scale} ${down}`;
  });
  const park =
    chance(x * 31 + y) > 0.7 ? `<rect x="60" y="70" width="90" height="70" rx="10" fill="${colors.park}"/>` : '';
  const river = `<path d="M${banks.join('L')}" stroke="${colors.water}" stroke-width="${0.5 * scale}" fill="none"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}"><rect width="100%" height="100%" fill="${colors.ground}"/>${park}${lines.join('')}${river}</svg>`;
};

const tile = ({ z, x, y }: Record<'z' | 'x' | 'y', string>, colors: typeof MAP_COLORS) =>
  file(drawTile(Number(z), Number(x), Number.parseInt(y, 10), colors), 'image/svg+xml');

export const tileRoutes = [
  route('GET', '/tiles/:z/:x/:y', ({ params }) => tile(params, MAP_COLORS)),
  route('GET', '/satellite/:z/:x/:y', ({ params }) => tile(params, SATELLITE_COLORS)),
];
