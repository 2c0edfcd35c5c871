import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { checkVersion, type VersionGate } from './checkVersion';

const [SHORTEST, LONGEST] = [15_000, 300_000];

/**
 * Asked once a launch; as long as the answer is maintenance, which may be no more than a lost line, again and again, ever
 * less often. Whoever is in stays in, whatever a late answer says.
 */
export const useVersionGate = () => {
  const [gate, setGate] = useState<VersionGate>();
  const pause = useRef(SHORTEST);

  const ask = useEffectEvent(async () => {
    const answer = await checkVersion();
    setGate((known) => (known?.state === 'open' ? known : answer));
  });

  useEffect(() => {
    ask();
  }, []);

  useEffect(() => {
    if (gate?.state !== 'maintenance') return;
    const timer = setTimeout(() => ask(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST);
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
