import {
  addStrip,
  type Bitmap,
  blendPhotos,
  halvePhoto,
  labelPhoto,
  type Rgb,
  tintPhoto,
  writePhoto,
} from '../../pictures/photos';
import { seededRandom } from '../../world/random';
import type { ScannerCall } from './items';
import { addressOfPicture } from './scannerFiles';

const seedOf = (words: string) =>
  [...words].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) % 1_000_003, 7);

/** Each action and option has its own colour, dark enough for white text. */
const colorOf = (words: string): Rgb => {
  const chance = seededRandom(seedOf(words));
  return [20 + chance() * 150, 20 + chance() * 130, 40 + chance() * 160];
};

/** The photo that was sent, in the colour of the action and labelled with it, so that a wrong picture is noticed at once. */
export const makePicture = (photo: Bitmap, action: string, option = '') => {
  const color = colorOf(`${action} ${option}`);
  return writePhoto(labelPhoto(tintPhoto(halvePhoto(photo), color, 0.25), [action, option].filter(Boolean), color));
};

export const makeChild = (one: Bitmap, other: Bitmap, child: string) =>
  makePicture(blendPhotos(one, other), 'babyGenerator', child);

export const stampFooter = (photo: Bitmap, footer: string) =>
  writePhoto(addStrip(photo, `Tavoro ${footer}`, [0, 125, 104]));

/** Returns the picture in the form that a test has set. With "both", the URL leads to the `other` picture. */
export const pictureAnswer = ({ world, request }: ScannerCall, made: Buffer, name: string, other: string) => {
  const { pictureForm } = world.tools.faceScanner;
  const imageBase64 = made.toString('base64');
  if (pictureForm === 'base64') return { imageBase64 };
  if (pictureForm === 'address') return { imageUrl: addressOfPicture(world, request, name) };
  return pictureForm === 'both' ? { imageBase64, imageUrl: addressOfPicture(world, request, other) } : {};
};
