import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import { enterPage } from '@/base/analytics/pageTrigger';
import { incrementListViewCount } from '@/base/analytics/viewCounter';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { useVisit } from '@/elements/visit/Place';

const PAUSE = 1000;
const NO_PROPERTIES = {};

/** Reports the home. People pass through it on the way elsewhere: a burst of looks counts once. */
export const HomeScreenOnFocus = () => {
  const visit = useVisit();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useFocusEffect(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      capturePostHogScreen('home');
      // Whoever has gone on since is on that page now.
      if (visit.isInFront()) enterPage('home');
      else incrementListViewCount();
    }, PAUSE);
  });

  return <PostHogScreenShot properties={NO_PROPERTIES} />;
};
