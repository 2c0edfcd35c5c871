import Jimp from 'jimp-compact';

/** The pixels of a photo, four bytes each: red, green, blue and one that isn't used. */
export type Bitmap = { width: number; height: number; data: Uint8Array };

const isJpeg = (file: Buffer) => file.length > 3 && file[0] === 0xff && file[1] === 0xd8 && file[2] === 0xff;

/** Returns `undefined` if the file isn't a complete JPEG. */
export const readPhoto = async (file: Buffer): Promise<Bitmap | undefined> => {
  if (!isJpeg(file)) return undefined;
  try {
    return (await Jimp.read(file)).bitmap;
  } catch {
    return undefined;
  }
};

export const writePhoto = (photo: Bitmap) => new Jimp(photo).quality(80).getBufferAsync('image/jpeg');

export type Rgb = [red: number, green: number, blue: number];

const paint = ({ width, height, data }: Bitmap, x: number, y: number, color: Rgb) => {
  if (x < 0 || y < 0 || x >= width || y >= height) return;
  data.set(color, (y * width + x) * 4);
};

const fill = (photo: Bitmap, left: number, top: number, width: number, height: number, color: Rgb) => {
  for (let y = top; y < top + height; y += 1) for (let x = left; x < left + width; x += 1) paint(photo, x, y, color);
};

/** Photos from this size on take long to write. */
const LARGE = 600;

/** Halves the width and height of a large photo. */
export const halvePhoto = (photo: Bitmap): Bitmap => {
  if (Math.max(photo.width, photo.height) < LARGE) return photo;
  const [width, height] = [photo.width >> 1, photo.height >> 1];
  const [from, to] = [new Uint32Array(photo.data.slice().buffer), new Uint32Array(width * height)];
  for (let y = 0; y < height; y += 1)
    for (let x = 0; x < width; x += 1) to[y * width + x] = from[y * 2 * photo.width + x * 2] ?? 0;
  return { width, height, data: new Uint8Array(to.buffer) };
};

/** Lays a colour over the whole photo. */
export const tintPhoto = ({ width, height, data }: Bitmap, color: Rgb, share: number): Bitmap => {
  const changed = new Uint8Array(data);
  for (let at = 0; at < changed.length; at += 4)
    for (const [channel, value] of color.entries())
      changed[at + channel] = (changed[at + channel] ?? 0) * (1 - share) + value * share;
  return { width, height, data: changed };
};

/** Two photos in one, as large as the first. */
export const blendPhotos = (one: Bitmap, other: Bitmap): Bitmap => {
  const data = new Uint8Array(one.data);
  for (let y = 0; y < one.height; y += 1) {
    const row = Math.floor((y * other.height) / one.height) * other.width;
    for (let x = 0; x < one.width; x += 1) {
      const from = (row + Math.floor((x * other.width) / one.width)) * 4;
      const to = (y * one.width + x) * 4;
      for (const channel of [0, 1, 2])
        data[to + channel] = ((data[to + channel] ?? 0) + (other.data[from + channel] ?? 0)) / 2;
    }
  }
  return { ...one, data };
};

/** Letters of five by seven dots. Each character stands for a row, in base 32. */
const LETTERS: Record<string, string> = {
  A: 'ehhvhhh',
  B: 'uhhuhhu',
  C: 'ehggghe',
  D: 'uhhhhhu',
  E: 'vgguggv',
  F: 'vgguggg',
  G: 'ehgnhhf',
  H: 'hhhvhhh',
  I: 'e44444e',
  J: '72222ic',
  K: 'hikokih',
  L: 'ggggggv',
  M: 'hrllhhh',
  N: 'hhpljhh',
  O: 'ehhhhhe',
  P: 'uhhuggg',
  Q: 'ehhhlid',
  R: 'uhhukih',
  S: 'fgge11u',
  T: 'v444444',
  U: 'hhhhhhe',
  V: 'hhhhha4',
  W: 'hhhllla',
  X: 'hha4ahh',
  Y: 'hhha444',
  Z: 'v1248gv',
  0: 'ehjlphe',
  1: '4c4444e',
  2: 'eh1248v',
  3: 'v2421he',
  4: '26aiv22',
  5: 'vgu11he',
  6: '68guhhe',
  7: 'v124888',
  8: 'ehhehhe',
  9: 'ehhf12c',
};

const COLUMNS = 6;
const ROWS = 7;

/** Writes a line into a box, as large as possible. Returns the height of the box. */
const write = (photo: Bitmap, line: string, top: number, color: Rgb, ground: Rgb) => {
  const dot = Math.max(
    1,
    Math.min(Math.floor(photo.width / 110), Math.floor(photo.width / (line.length * COLUMNS + 4))),
  );
  const height = (ROWS + 4) * dot;
  fill(photo, 0, top, (line.length * COLUMNS + 3) * dot, height, ground);
  for (const [index, letter] of [...line.toUpperCase()].entries())
    for (const [row, dots] of [...(LETTERS[letter] ?? '')].entries())
      for (let column = 0; column < 5; column += 1)
        if (Number.parseInt(dots, 32) & (16 >> column))
          fill(photo, (2 + index * COLUMNS + column) * dot, top + (2 + row) * dot, dot, dot, color);
  return height;
};

/** Separates the words in "kpopTransform" and "layer_cut". */
const spaced = (word: string) => word.replace(/([a-z])([A-Z])/g, '$1 $2').replace(/[^a-zA-Z0-9]+/g, ' ');

/** Writes words onto a photo, one under the other. */
export const labelPhoto = (photo: Bitmap, words: string[], color: Rgb): Bitmap => {
  const copy = { ...photo, data: new Uint8Array(photo.data) };
  let top = Math.round(photo.height * 0.06);
  for (const word of words) top += write(copy, spaced(word), top, [255, 255, 255], color);
  return copy;
};

/** Adds a strip with text below the photo. */
export const addStrip = ({ width, height, data }: Bitmap, words: string, color: Rgb): Bitmap => {
  const strip = Math.round(width * 0.14);
  const whole = { width, height: height + strip, data: new Uint8Array(width * (height + strip) * 4).fill(255) };
  whole.data.set(data);
  fill(whole, 0, height, width, strip, color);
  write(whole, spaced(words), height + Math.round(strip * 0.2), [255, 255, 255], color);
  return whole;
};

/** The average colour of a part of the photo. Its edges are fractions of the photo's width and height. */
export const meanColor = (
  { width, height, data }: Bitmap,
  left: number,
  top: number,
  right: number,
  bottom: number,
) => {
  const sum = [0, 0, 0];
  let count = 0;
  for (let y = Math.floor(top * height); y < bottom * height; y += 4)
    for (let x = Math.floor(left * width); x < right * width; x += 4) {
      const at = (y * width + x) * 4;
      for (const channel of [0, 1, 2]) sum[channel] = (sum[channel] ?? 0) + (data[at + channel] ?? 0);
      count += 1;
    }
  return sum.map((value) => value / Math.max(1, count)) as Rgb;
};
