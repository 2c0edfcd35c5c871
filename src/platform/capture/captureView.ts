import { File } from 'expo-file-system';
import type { View } from 'react-native';
import { createTempPath } from '../files/createTempPath';
import { withoutVideos } from '../video/withoutVideos';

/** Saves a picture of a view as a temporary PNG, and returns its URI. */
export const captureView = async (view: View) => {
  const { captureRef } = await import('react-native-view-shot');
  const place = createTempPath(`Tavoro-${Date.now()}.png`);
  const taken = await withoutVideos(() => captureRef(view, { format: 'png', result: 'tmpfile' }));
  await new File(taken).move(place);
  return place.uri;
};
