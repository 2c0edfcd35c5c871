import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { CameraType, type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { stripPhotoLocation } from './stripPhotoLocation';
import type { Box, Photo, Square } from './types';

/** Returns a JPEG that fits into the box, never enlarged, and without the place and time that the camera recorded. */
export const shrinkPhoto = async (uri: string, box: Box, quality: number): Promise<Photo> => {
  const whole = await ImageManipulator.manipulate(uri).renderAsync();
  const { width, height } = whole;
  const factor = Math.min(box.share ?? 1, (box.width ?? width) / width, (box.height ?? height) / height);
  const small = await ImageManipulator.manipulate(whole)
    .resize({ width: Math.round(width * factor) })
    .renderAsync();
  // Large photos fill the memory long before garbage collection frees them.
  whole.release();
  return small.saveAsync({ format: SaveFormat.JPEG, compress: quality });
};

export const cropPhoto = async (uri: string, { x, y, side }: Square): Promise<Photo> => {
  const area = { originX: x, originY: y, width: side, height: side };
  const image = await ImageManipulator.manipulate(uri).crop(area).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
};

const photoIn = ({ assets }: ImagePickerResult, box?: Box, quality?: number) => {
  const [photo] = assets ?? [];
  return photo && stripPhotoLocation(photo.uri, photo.fileName, shrinkPhoto, box, quality);
};

/** Lets the user choose a photo. Returns undefined if they cancel. */
export const pickPhoto = async (box?: Box, quality?: number) =>
  photoIn(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }), box, quality);

/** Takes a photo with the phone's camera app. Needs the camera permission. Returns undefined if the user cancels. */
export const shootPhoto = async (facing: 'front' | 'back') =>
  photoIn(await launchCameraAsync({ mediaTypes: 'images', quality: 1, cameraType: CameraType[facing] }));

/** Finds a photo that was taken while Android had ended the app to free memory. If none was taken, its file is empty. */
export const recoverLostPhoto = async () => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const taken = folder.exists ? folder.list().find((place) => place instanceof File && place.size > 0) : undefined;
  return taken && stripPhotoLocation(taken.uri, undefined, shrinkPhoto);
};
