import { device } from '../device/device';
import { requestPermission } from '../permissions/permissions';

const ANDROID_10 = 29;

/** Puts a picture among the phone's photos. There it has the name of its file; a browser has to be told. */
export const savePhoto = async (uri: string, _name?: string) => {
  // There the library still writes as on older phones, which takes the permission.
  if (device.apiLevel === ANDROID_10) await requestPermission('write_storage');
  const { Asset } = await import('expo-media-library');
  await Asset.create(uri);
};
