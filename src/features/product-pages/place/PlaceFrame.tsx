import type { ReactNode } from 'react';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { PlaceHeader } from './PlaceHeader';

/** A page that hasn't come, with the ways out of it. */
export const PlaceFrame = ({ children }: { children: ReactNode }) => (
  <SafeAreaViewFixed edges={['top', 'bottom']} style={{ flex: 1, backgroundColor: colors.fillLight }}>
    <PlaceHeader />
    {children}
  </SafeAreaViewFixed>
);
