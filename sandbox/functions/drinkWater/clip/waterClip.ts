import { mp4 } from './mp4';
import { BLOCK, type Plane, type Shift, slidingVideo } from './slidingVideo';

const FORMAT = { columns: 12, rows: 15, period: { x: 160, y: 208 } };
const FRAMES = 320;

const DEEP = [12, 92, 178] as const;
const BRIGHT = [178, 240, 255] as const;

type Color = readonly [red: number, green: number, blue: number];

const mix = (from: Color, to: Color, share: number) =>
  from.map((value, index) => value + ((to[index] ?? 0) - value) * share) as unknown as Color;

/** Colours as videos store them: brightness, blue and red. */
const lightOf = ([r, g, b]: Color) => Math.round(16 + 0.257 * r + 0.504 * g + 0.098 * b);
const blueOf = ([r, g, b]: Color) => Math.round(128 - 0.148 * r - 0.291 * g + 0.439 * b);
const redOf = ([r, g, b]: Color) => Math.round(128 + 0.439 * r - 0.368 * g - 0.071 * b);

/** Sunlight on the floor of a pool. `turn` varies the pattern of bright lines. */
const colorAt = (x: number, y: number, turn: number) => {
  const u = (2 * Math.PI * x) / FORMAT.period.x;
  const v = (2 * Math.PI * y) / FORMAT.period.y;
  const wave =
    Math.sin(2 * u + 1.3 * Math.sin(2 * v + turn)) +
    Math.cos(3 * v + 1.1 * Math.sin(2 * u + 2 * turn)) +
    0.6 * Math.sin(u - 2 * v + 3 * turn);
  const line = 1 / (1 + 14 * wave * wave);
  const swell = 0.5 + 0.5 * Math.sin(u + v + turn);
  return mix(DEEP, BRIGHT, 0.12 * swell + 0.88 * line);
};

const plane = (turn: number): Plane => {
  const [width, height] = [FORMAT.columns * BLOCK, FORMAT.rows * BLOCK];
  const draw = (step: number, write: (color: Color) => number) =>
    Uint8Array.from({ length: (width / step) * (height / step) }, (_, index) => {
      const across = width / step;
      return write(colorAt((index % across) * step, Math.floor(index / across) * step, turn));
    });
  return { light: draw(1, lightOf), blue: draw(2, blueOf), red: draw(2, redOf) };
};

/** Both pictures drift and sway. After the last frame they are back where they started. */
const shiftsAt = (frame: number): [Shift, Shift] => {
  const part = frame / FRAMES;
  const sway = Math.sin(4 * Math.PI * part);
  return [
    { x: part * FORMAT.period.x, y: 10 * sway },
    { x: 12 * sway - part * FORMAT.period.x, y: part * FORMAT.period.y },
  ];
};

const make = () =>
  mp4(
    slidingVideo(
      FORMAT,
      [plane(0.4), plane(2.1)],
      Array.from({ length: FRAMES }, (_, frame) => shiftsAt(frame)),
    ),
  );

let made: ReturnType<typeof make> | undefined;

/** A loop of moving water, shown behind the day's progress. */
export const waterClip = () => {
  made ??= make();
  return made;
};
