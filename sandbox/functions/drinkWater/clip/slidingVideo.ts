import { type Bits, createBits } from './createBits';

/**
 * An H.264 video that needs no picture compression. It contains two uncompressed pictures, and each frame shows both, shifted and
 * blended. The pictures repeat themselves, so that they can be shifted endlessly.
 */

/** Width and height in pixels of the blocks that are shifted. */
export const BLOCK = 16;

/** How many pixels around a block the picture must contain, to shift it by parts of a pixel. */
const MARGIN = 3;

/** One picture: a byte for the brightness of each pixel, and one each for the blue and red of every four. */
export type Plane = { light: Uint8Array; blue: Uint8Array; red: Uint8Array };

export type Shift = { x: number; y: number };

type Format = {
  /** In blocks. */
  columns: number;
  rows: number;
  /** In pixels: the distance after which each picture repeats itself. */
  period: Shift;
};

const wrap = (type: number, importance: number, content: number[]) => {
  const unit = [(importance << 5) | type];
  let zeros = 0;
  for (const byte of content) {
    // Two zero bytes and a small one would start another unit.
    if (zeros >= 2 && byte <= 3) {
      unit.push(3);
      zeros = 0;
    }
    unit.push(byte);
    zeros = byte === 0 ? zeros + 1 : 0;
  }
  return unit;
};

const MAIN_PROFILE = 77;
const LEVEL = 30;
const ORDER_BITS = 11;
const FRAME_BITS = 4;

const sequenceOf = ({ columns, rows }: Format) => {
  const bits = createBits();
  for (const byte of [MAIN_PROFILE, 0, LEVEL]) bits.fixed(byte, 8);
  for (const value of [0, FRAME_BITS - 4, 0, ORDER_BITS - 4, 2]) bits.unsigned(value);
  bits.bit(0);
  bits.unsigned(columns - 1);
  bits.unsigned(rows - 1);
  // Whole frames without cropping. The optional playback data contains only its last part.
  for (const flag of [1, 1, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1]) bits.bit(flag);
  // Frames are stored in the order in which they are shown, and the player keeps two of them.
  for (const value of [0, 0, 12, 12, 0, 2]) bits.unsigned(value);
  return wrap(7, 3, bits.end());
};

const pictureSettings = () => {
  const bits = createBits();
  for (const value of [0, 0]) bits.unsigned(value);
  for (const flag of [0, 0]) bits.bit(flag);
  for (const value of [0, 0, 0]) bits.unsigned(value);
  for (const flag of [0, 0, 0]) bits.bit(flag);
  for (const value of [0, 0, 0]) bits.signed(value);
  for (const flag of [1, 0, 0]) bits.bit(flag);
  return wrap(8, 3, bits.end());
};

const WHOLE = 7;
const MIXED = 6;

const begin = (bits: Bits, kind: typeof WHOLE | typeof MIXED, frame: number, place: number) => {
  for (const value of [0, kind, 0]) bits.unsigned(value);
  bits.fixed(frame, FRAME_BITS);
  if (place === 0) bits.unsigned(0);
  bits.fixed(2 * place, ORDER_BITS);
};

/** Keeps the player from smoothing the edges between blocks. */
const endHead = (bits: Bits) => {
  bits.signed(0);
  bits.unsigned(1);
};

const block = (plane: Uint8Array, width: number, column: number, row: number, side: number) => {
  const samples: number[] = [];
  for (let y = row * side; y < (row + 1) * side; y += 1) {
    samples.push(...plane.subarray(y * width + column * side, y * width + (column + 1) * side));
  }
  return samples;
};

const wholePicture = ({ columns, rows }: Format, { light, blue, red }: Plane, place: 0 | 1) => {
  const bits = createBits();
  begin(bits, WHOLE, place, place);
  for (const flag of place === 0 ? [0, 0] : [0]) bits.bit(flag);
  endHead(bits);
  for (let row = 0; row < rows; row += 1) {
    for (let column = 0; column < columns; column += 1) {
      bits.unsigned(25);
      bits.align();
      bits.samples(block(light, columns * BLOCK, column, row, BLOCK));
      for (const color of [blue, red]) bits.samples(block(color, (columns * BLOCK) / 2, column, row, BLOCK / 2));
    }
  }
  return place === 0 ? wrap(5, 3, bits.end()) : wrap(1, 2, bits.end());
};

/**
 * How far a block has to be shifted, in quarter pixels. The source must lie within the picture, so it may be one repetition
 * earlier.
 */
const slide = (from: number, shift: number, period: number, length: number) => {
  let source = from + (((shift % period) + period) % period);
  while (source + BLOCK + MARGIN > length) source -= period;
  return Math.round((source - from) * 4);
};

const middle = (a: number, b: number, c: number) => Math.max(Math.min(a, b), Math.min(Math.max(a, b), c));

const NO_SHIFT: Shift = { x: 0, y: 0 };

/** The shift that a player expects from the neighbouring blocks. Only the difference is stored. */
const expected = (moves: Shift[], columns: number, column: number, row: number): Shift => {
  const at = row * columns + column;
  const left = column > 0 ? moves[at - 1] : undefined;
  if (row === 0) return left ?? NO_SHIFT;
  const above = moves[at - columns] ?? NO_SHIFT;
  const beside = moves[column < columns - 1 ? at - columns + 1 : at - columns - 1] ?? NO_SHIFT;
  const { x, y } = left ?? NO_SHIFT;
  return { x: middle(x, above.x, beside.x), y: middle(y, above.y, beside.y) };
};

/** The shifts of all blocks, for a picture that is shifted as a whole. */
const movesOf = ({ columns, rows, period }: Format, shift: Shift) => {
  const across = Array.from({ length: columns }, (_, at) => slide(at * BLOCK, shift.x, period.x, columns * BLOCK));
  const down = Array.from({ length: rows }, (_, at) => slide(at * BLOCK, shift.y, period.y, rows * BLOCK));
  return down.flatMap((y) => across.map((x) => ({ x, y })));
};

const mixedPicture = (format: Format, shifts: [Shift, Shift], place: number) => {
  const { columns } = format;
  const bits = createBits();
  begin(bits, MIXED, 2, place);
  for (const flag of [1, 0, 0, 0]) bits.bit(flag);
  endHead(bits);
  const [first, second] = [movesOf(format, shifts[0]), movesOf(format, shifts[1])];
  const writeShift = (moves: Shift[], at: number) => {
    const { x, y } = moves[at] ?? NO_SHIFT;
    const known = expected(moves, columns, at % columns, Math.floor(at / columns));
    bits.signed(x - known.x);
    bits.signed(y - known.y);
  };
  for (let at = 0; at < first.length; at += 1) {
    bits.unsigned(0);
    bits.unsigned(3);
    writeShift(first, at);
    writeShift(second, at);
    bits.unsigned(0);
  }
  return wrap(1, 0, bits.end());
};

/** `shifts` has a pair for each frame: that of the second and that of the first picture. */
export const slidingVideo = (format: Format, pictures: [Plane, Plane], shifts: [Shift, Shift][]) => ({
  width: format.columns * BLOCK,
  height: format.rows * BLOCK,
  sequence: sequenceOf(format),
  settings: pictureSettings(),
  frames: [
    wholePicture(format, pictures[0], 0),
    wholePicture(format, pictures[1], 1),
    ...shifts.map((pair, index) => mixedPicture(format, pair, index + 2)),
  ],
});

export type Video = ReturnType<typeof slidingVideo>;
