import { encodeWav } from '@/platform/sound/encodeWav';
import { seededRandom } from '../../world/random';

const RATE = 22_050;
const SECONDS = 60;

/** A low-pass filter: the smaller the `share`, the lower the frequencies that remain. */
const smooth = (noise: Float32Array, share: number) => {
  const result = new Float32Array(noise.length);
  let level = 0;
  // The second round starts with the level at the end of the first, so that the sound can be looped without a click.
  for (let index = 0; index < 2 * noise.length; index += 1) {
    const at = index % noise.length;
    level += share * ((noise[at] ?? 0) - level);
    result[at] = level;
  }
  return result;
};

/** The hum of the motor. Its frequencies fit into the file a whole number of times, to be looped as well. */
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

/** The sound of a hair dryer: one minute, which can be looped. */
export const whiteNoise = () => {
  made ??= make();
  return made;
};
