import type { ReactNode } from 'react';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { PlaceHeader } from './PlaceHeader';

/** The frame of a page that is loading or has failed. Its header lets the user leave. */
export const PlaceFrame = ({ children }: { children: ReactNode }) => (
  <SafeAreaViewFixed edges={['top', 'bottom']} style={{ flex: 1, backgroundColor: colors.fillLight }}>
    <PlaceHeader />
    {children}
  </SafeAreaViewFixed>
);
