import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';
import { checkVersion, type VersionGate } from './checkVersion';

/** The launch screen stays for this time at most. */
const CHECK_TIMEOUT_MS = 8000;

const [MIN_RETRY_MS, MAX_RETRY_MS] = [15_000, 300_000];

/**
 * Checks the version at launch. "maintenance" may just mean a lost connection, so the check is repeated at growing intervals and
 * when the user returns to the app. A late answer can still open the app, but none closes it again.
 */
export const useVersionGate = () => {
  const [gate, setGate] = useState<VersionGate>();
  const pause = useRef(MIN_RETRY_MS);

  const take = (answer: VersionGate) => setGate((known) => (known?.state === 'open' ? known : answer));
  const ask = useEffectEvent(() => {
    const answer = checkVersion().then(take);
    withTimeout(CHECK_TIMEOUT_MS, answer).catch((error) => {
      reportError(error);
      take({ state: 'maintenance' });
    });
  });

  useEffect(() => {
    ask();
  }, []);

  useEffect(() => {
    if (gate?.state !== 'maintenance') return;
    const timer = setTimeout(() => ask(), pause.current);
    pause.current = Math.min(2 * pause.current, MAX_RETRY_MS);
    const stopListening = onAppStateChange((state) => {
      if (state === 'active') ask();
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [gate]);

  return gate;
};
