import type { Video } from './slidingVideo';

type Content = number | string | number[];

const four = (value: number) => [value >>> 24, (value >>> 16) & 255, (value >>> 8) & 255, value & 255];
const two = (value: number) => [(value >>> 8) & 255, value & 255];

/** Numbers take four bytes, strings a byte per character. */
const bytesOf = (content: Content) => {
  if (typeof content === 'number') return four(content);
  return typeof content === 'string' ? [...Buffer.from(content, 'latin1')] : content;
};

const box = (name: string, ...contents: Content[]) => {
  const inside = contents.flatMap(bytesOf);
  return [...four(inside.length + 8), ...bytesOf(name), ...inside];
};

const join = (parts: ArrayLike<number>[]) => {
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
};

const UPRIGHT = [0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000].flatMap(four);

/** The duration of a frame in milliseconds. */
const FRAME = 40;

/** An MP4 file that players can start before it is complete. The first two frames are only there to be blended in the others. */
export const mp4 = ({ width, height, sequence, settings, frames }: Video) => {
  const samples = frames.map((frame) => join([four(frame.length), frame]));
  const shown = frames.length - 2;
  const duration = 2 + shown * FRAME;

  const decoder = box(
    'avcC',
    [1, ...sequence.slice(1, 4), 0xff, 0xe1, ...two(sequence.length), ...sequence],
    [1, ...two(settings.length), ...settings],
  );
  const look = [...two(width), ...two(height)];
  const format = box(
    'avc1',
    [0, 0, 0, 0, 0, 0, 0, 1],
    Array<number>(16).fill(0),
    look,
    [0x480000, 0x480000, 0].flatMap(four),
    [0, 1],
    Array<number>(32).fill(0),
    [0, 24, 0xff, 0xff],
    decoder,
  );

  const head = (start: number) => [
    ...box('ftyp', 'isom', 512, 'isomiso2avc1mp41'),
    ...box(
      'moov',
      box(
        'mvhd',
        0,
        0,
        0,
        1000,
        duration,
        0x10000,
        [1, 0],
        Array<number>(10).fill(0),
        UPRIGHT,
        Array<number>(24).fill(0),
        2,
      ),
      box(
        'trak',
        box('tkhd', 3, 0, 0, 1, 0, duration, 0, 0, 0, 0, UPRIGHT, width << 16, height << 16),
        box(
          'mdia',
          box('mdhd', 0, 0, 0, 1000, duration, [0x55, 0xc4, 0, 0]),
          box('hdlr', 0, 0, 'vide', 0, 0, 0, 'Water\0'),
          box(
            'minf',
            box('vmhd', 1, 0, 0),
            box('dinf', box('dref', 0, 1, box('url ', 1))),
            box(
              'stbl',
              box('stsd', 0, 1, format),
              box('stts', 0, 2, 2, 1, shown, FRAME),
              box('stss', 0, 1, 1),
              box('stsc', 0, 1, 1, samples.length, 1),
              box('stsz', 0, 0, samples.length, ...samples.map(({ length }) => length)),
              box('stco', 0, 1, start),
            ),
          ),
        ),
      ),
    ),
  ];
  const content = join(samples);
  const begin = [...four(content.length + 8), ...bytesOf('mdat')];
  // The length of the head doesn't depend on `start`.
  const start = head(0).length + begin.length;
  return join([head(start), begin, content]);
};
