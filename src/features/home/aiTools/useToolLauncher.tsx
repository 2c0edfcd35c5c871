import { useState } from 'react';
import { type ToolId, toolFacts, tools } from '@/base/tools';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { SplashModal } from '../splash/SplashModal';
import { prepareToolSplash, type SplashScreens, type SplashShowing } from '../splash/splashes';
import { trackToolPress } from './trackToolPress';

/** Opens health tools, sometimes after a splash. If the user follows the splash's link, the tool isn't opened. */
export const useToolLauncher = (screens: SplashScreens) => {
  const visit = useVisit();
  const { run } = useOneAtATime();
  const [waiting, setWaiting] = useState<{ id: ToolId; showing: SplashShowing }>();

  const launch = (id: ToolId, wait = 0) =>
    run(async () => {
      if (wait > 0) await new Promise((done) => setTimeout(done, wait));
      // The user has opened something else during the wait.
      if (!visit.isInFront()) return;
      const showing = await prepareToolSplash(screens, toolFacts(id).campaign ?? id);
      trackToolPress(id);
      if (showing) setWaiting({ id, showing });
      else tools[id].open();
    });

  const close = (isFollowed: boolean) => {
    setWaiting(undefined);
    if (waiting && !isFollowed) tools[waiting.id].open();
  };

  return { launch, splash: waiting && <SplashModal showing={waiting.showing} onClose={close} /> };
};
