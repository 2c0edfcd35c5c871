import { type ReactNode, useEffect, useState } from 'react';
import { prefetchHome } from '@/api/home/useHome';
import { IS_ENV_TH } from '@/base/config';
import { AppContext } from '@/base/flags';
import { checkVersion, type VersionGate } from './checkVersion';
import { MaintenanceScreen } from './MaintenanceScreen';

/** Lets the app in, or says why not. Both refusals are final for this launch. */
export const AppProvider = ({ children }: { children: ReactNode }) => {
  const [gate, setGate] = useState<VersionGate>();

  useEffect(() => {
    checkVersion().then(setGate);
    // People wait for the two together, not for one after the other.
    if (IS_ENV_TH) prefetchHome();
  }, []);

  if (!gate) return null;
  if (gate.state !== 'open') return <MaintenanceScreen reason={gate.state} />;
  return <AppContext value={gate.flags}>{children}</AppContext>;
};
