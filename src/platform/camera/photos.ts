import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo } from './types';

type Square = { x: number; y: number; side: number };

// In the browser the package's types describe the class, though what it exports is an instance.
const manipulator = ImageManipulator as unknown as { manipulate: (uri: string) => ImageManipulatorContext };

/** As a JPEG of at most this width, without what the camera noted of place and time. */
export const shrinkPhoto = async (uri: string, width: number, quality: number): Promise<Photo> => {
  const image = await manipulator.manipulate(uri).resize({ width }).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
};

export const cropPhoto = async (uri: string, { x, y, side }: Square): Promise<Photo> => {
  const area = { originX: x, originY: y, width: side, height: side };
  const image = await manipulator.manipulate(uri).crop(area).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
};

/** One photo of the phone's own; nothing when the person chose none. */
export const pickPhoto = async (): Promise<Photo | undefined> => {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 0.8 });
  const [photo] = assets ?? [];
  return photo && { uri: photo.uri, width: photo.width, height: photo.height };
};
