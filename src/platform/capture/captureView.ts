import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Takes a picture of what a view shows and returns the address of a temporary PNG. */
export const captureView = (view: View) => captureRef(view, { format: 'png', result: 'tmpfile' });
