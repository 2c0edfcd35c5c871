/** What can be measured in a recording. */
export type CryMeasures = {
  seconds: number;
  /** The mean pitch of the loud parts, in hertz. */
  pitch: number;
  /** The variation of the pitch, in hertz. */
  waver: number;
  /** From 0 to 1. */
  loudness: number;
  bursts: number;
  burstSeconds: number;
  isRhythmic: boolean;
};

const HEADER = 44;
const FRAME_SECONDS = 0.02;
/** The longest pause within a burst, in frames: babies take breath. */
const BREATH = 10;

/** The samples of a WAV file with one 16-bit channel, or `undefined` for any other file. */
const readWav = (file: Uint8Array) => {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  const mark = (at: number) => String.fromCharCode(...file.subarray(at, at + 4));
  if (file.length <= HEADER || mark(0) !== 'RIFF' || mark(8) !== 'WAVE' || mark(36) !== 'data') return undefined;
  const samples = Array.from(
    { length: Math.floor((file.length - HEADER) / 2) },
    (_, index) => view.getInt16(HEADER + index * 2, true) / 0x8000,
  );
  return { samples, rate: view.getUint32(24, true) };
};

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);
const spread = (values: number[]) => {
  const middle = mean(values);
  return Math.sqrt(mean(values.map((value) => (value - middle) ** 2)));
};

/** The loud parts, with their first and last frame. Short pauses belong to them. */
const burstsIn = (isLoud: boolean[]) => {
  const bursts: { start: number; end: number }[] = [];
  for (const [index, loud] of isLoud.entries()) {
    const last = bursts.at(-1);
    if (!loud) continue;
    if (last && index - last.end <= BREATH) last.end = index;
    else bursts.push({ start: index, end: index });
  }
  return bursts;
};

/** Measures a recording. Returns `undefined` if the file can't be played. */
export const measureCry = (file: Uint8Array): CryMeasures | undefined => {
  const wav = readWav(file);
  if (!wav) return undefined;
  const { samples, rate } = wav;
  const size = Math.round(rate * FRAME_SECONDS);
  const frames = Array.from({ length: Math.floor(samples.length / size) }, (_, index) => {
    const frame = samples.slice(index * size, (index + 1) * size);
    const rises = frame.filter((sample, at) => sample > 0 && (frame[at - 1] ?? 1) <= 0).length;
    return { loudness: Math.sqrt(mean(frame.map((sample) => sample ** 2))), pitch: rises / FRAME_SECONDS };
  });
  const loudest = frames.reduce((most, { loudness }) => Math.max(most, loudness), 0);
  const isLoud = frames.map(({ loudness }) => loudness > loudest * 0.3);
  const pitches = frames.filter((_, index) => isLoud[index]).map(({ pitch }) => pitch);
  const bursts = burstsIn(isLoud);
  const gaps = bursts.slice(1).map(({ start }, index) => start - (bursts[index]?.start ?? 0));
  return {
    seconds: samples.length / rate,
    pitch: mean(pitches),
    waver: spread(pitches),
    loudness: loudest,
    bursts: bursts.length,
    burstSeconds: mean(bursts.map(({ start, end }) => (end - start + 1) * FRAME_SECONDS)),
    isRhythmic: gaps.length > 1 && spread(gaps) < mean(gaps) * 0.25,
  };
};
