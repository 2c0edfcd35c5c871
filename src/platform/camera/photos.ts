import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { CameraType, type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { stripPhotoLocation } from './stripPhotoLocation';
import type { Box, Photo, Square } from './types';

/** As a JPEG that fits into the box, never larger than it was, without what the camera noted of place and time. */
export const shrinkPhoto = async (uri: string, box: Box, quality: number): Promise<Photo> => {
  const whole = await ImageManipulator.manipulate(uri).renderAsync();
  const { width, height } = whole;
  const factor = Math.min(1, box.width / width, (box.height ?? height) / height);
  const small = await ImageManipulator.manipulate(whole)
    .resize({ width: Math.round(width * factor) })
    .renderAsync();
  // Large photos fill the phone's memory long before they are missed.
  whole.release();
  return small.saveAsync({ format: SaveFormat.JPEG, compress: quality });
};

export const cropPhoto = async (uri: string, { x, y, side }: Square): Promise<Photo> => {
  const area = { originX: x, originY: y, width: side, height: side };
  const image = await ImageManipulator.manipulate(uri).crop(area).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
};

const photoIn = ({ assets }: ImagePickerResult) => {
  const [photo] = assets ?? [];
  return photo && stripPhotoLocation(photo.uri, photo.fileName, shrinkPhoto);
};

/** One photo of the phone's own; nothing when the person chose none. */
export const pickPhoto = async () => photoIn(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }));

/** One from the phone's own camera app, which needs the permission for the camera; nothing when the person took none. */
export const shootPhoto = async (facing: 'front' | 'back') =>
  photoIn(await launchCameraAsync({ mediaTypes: 'images', quality: 1, cameraType: CameraType[facing] }));

/** Taken while the system had ended the app to make room for the camera, which puts it here; without one, the file is empty. */
export const recoverLostPhoto = async () => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const taken = folder.exists ? folder.list().find((place) => place instanceof File && place.size > 0) : undefined;
  return taken && stripPhotoLocation(taken.uri, undefined, shrinkPhoto);
};
