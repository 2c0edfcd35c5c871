import { type ReactNode, useEffect } from 'react';
import { prefetchHome } from '@/api/home/useHome';
import { country } from '@/base/country';
import { AppContext } from '@/base/flags';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useVersionGate } from './useVersionGate';

/** Renders the app once the version check allows it. Otherwise it shows why the app can't be used. */
export const AppProvider = ({ children }: { children: ReactNode }) => {
  const gate = useVersionGate();

  useEffect(() => {
    // Loads while the version is being checked, so that users don't wait for one after the other.
    if (country.hasShop) prefetchHome();
  }, []);

  if (!gate) return null;
  if (gate.state !== 'open') return <MaintenanceScreen reason={gate.state} />;
  return <AppContext value={gate.flags}>{children}</AppContext>;
};
