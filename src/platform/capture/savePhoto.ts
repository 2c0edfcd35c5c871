import { device } from '../device/device';
import { requestPermission } from '../permissions/permissions';

const ANDROID_10 = 29;

/** Saves a picture among the phone's photos, under the name of its file. Only the browser needs `_name`. */
export const savePhoto = async (uri: string, _name?: string) => {
  // On Android 10 the library still writes files the old way, which needs this permission.
  if (device.apiLevel === ANDROID_10) await requestPermission('write_storage');
  const { Asset } = await import('expo-media-library');
  await Asset.create(uri);
};
