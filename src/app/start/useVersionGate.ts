import { useEffect, useEffectEvent, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { checkVersion, type VersionGate } from './checkVersion';

const PAUSE = 15_000;

/**
 * Asked once a launch; as long as the answer is maintenance, which may be no more than a lost line, again and again. Whoever
 * is in stays in, whatever a late answer says.
 */
export const useVersionGate = () => {
  const [gate, setGate] = useState<VersionGate>();
  const isClosed = gate?.state === 'maintenance';

  const ask = useEffectEvent(async () => {
    const answer = await checkVersion();
    setGate((known) => (known?.state === 'open' ? known : answer));
  });

  useEffect(() => {
    ask();
  }, []);

  useEffect(() => {
    if (!isClosed) return;
    const timer = setInterval(() => ask(), PAUSE);
    const stopListening = onAppStateChange((state) => {
      if (state === 'active') ask();
    });
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isClosed]);

  return gate;
};
