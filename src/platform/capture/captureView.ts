import { File } from 'expo-file-system';
import type { View } from 'react-native';
import { lentPlace } from '../files/lentPlace';

/** Takes a picture of what a view shows and lends it: gives the address of a PNG. */
export const captureView = async (view: View) => {
  const { captureRef } = await import('react-native-view-shot');
  const place = lentPlace(`Tavoro-${Date.now()}.png`);
  await new File(await captureRef(view, { format: 'png', result: 'tmpfile' })).move(place);
  return place.uri;
};
