import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IS_ANDROID } from '@/base/config';

/** Goes around every modal window of the app. */
export const AndroidModalContainer = ({ children }: { children: ReactNode }) =>
  IS_ANDROID ? <View>{children}</View> : children;
