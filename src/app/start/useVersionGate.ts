import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';
import { checkVersion, type VersionGate } from './checkVersion';

/** The launch screen stands until then. */
const CHECK_TIMEOUT_MS = 8000;

const [MIN_RETRY_MS, MAX_RETRY_MS] = [15_000, 300_000];

/**
 * Asked once a launch; as long as the answer is maintenance, which may be no more than a lost line, again and again, ever
 * less often. A late answer lets people in, too, and whoever is in stays in, whatever it says.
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
