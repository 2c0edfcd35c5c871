import { type ReactNode, useEffect } from 'react';
import { prefetchHome } from '@/api/home/useHome';
import { country } from '@/base/country';
import { AppContext } from '@/base/flags';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useVersionGate } from './useVersionGate';

/** Lets the app in, or says why not. */
export const AppProvider = ({ children }: { children: ReactNode }) => {
  const gate = useVersionGate();

  useEffect(() => {
    // People wait for the two together, not for one after the other.
    if (country.hasShop) prefetchHome();
  }, []);

  if (!gate) return null;
  if (gate.state !== 'open') return <MaintenanceScreen reason={gate.state} />;
  return <AppContext value={gate.flags}>{children}</AppContext>;
};
