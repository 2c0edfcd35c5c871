import { encodeWav } from '@/platform/sound/encodeWav';
import { seededRandom } from '../../world/chance';

const RATE = 22_050;
const SECONDS = 60;

/** Lets through what is slow; the smaller the `share`, the slower. */
const smooth = (noise: Float32Array, share: number) => {
  const result = new Float32Array(noise.length);
  let level = 0;
  // The second round goes on where the first one ended, so that the sound has no seam when it begins again.
  for (let index = 0; index < 2 * noise.length; index += 1) {
    const at = index % noise.length;
    level += share * ((noise[at] ?? 0) - level);
    result[at] = level;
  }
  return result;
};

/** Of the motor; whole numbers of swings fit into the file. */
const hum = (seconds: number) =>
  [100, 200, 1870].reduce((sum, pitch, index) => sum + Math.sin(2 * Math.PI * pitch * seconds) / (index + 1) ** 2, 0);

let made: Promise<Uint8Array<ArrayBuffer>> | undefined;

const make = async () => {
  const chance = seededRandom(1600);
  const noise = Float32Array.from({ length: RATE * SECONDS }, () => chance() * 2 - 1);
  const air = smooth(noise, 0.45);
  const rumble = smooth(noise, 0.03);
  const sound = air.map((level, index) => 0.3 * level + 1.1 * (rumble[index] ?? 0) + 0.03 * hum(index / RATE));
  return new Uint8Array(await encodeWav(sound, RATE).arrayBuffer());
};

/** A hair dryer that runs for a minute, and after that again. */
export const whiteNoise = () => {
  made ??= make();
  return made;
};
