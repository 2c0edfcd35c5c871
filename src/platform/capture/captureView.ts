import { File } from 'expo-file-system';
import type { View } from 'react-native';
import { createTempPath } from '../files/createTempPath';
import { withoutVideos } from '../video/withoutVideos';

/** Takes a picture of what a view shows and lends it: gives the address of a PNG. */
export const captureView = async (view: View) => {
  const { captureRef } = await import('react-native-view-shot');
  const place = createTempPath(`Tavoro-${Date.now()}.png`);
  const taken = await withoutVideos(() => captureRef(view, { format: 'png', result: 'tmpfile' }));
  await new File(taken).move(place);
  return place.uri;
};
