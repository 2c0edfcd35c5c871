import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { capturePostHogScreen } from '@/app/analytics/capturePostHogScreen';
import { enterPage } from '@/app/analytics/pageTrigger';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';

type Props = { screenName: string; onScreenShot?: () => void };

const PAUSE = 1000;
const NO_PROPERTIES = {};

/** Reports the home. People pass through it on the way elsewhere: a burst of looks counts once. */
export const HomeScreenOnFocus = ({ screenName, onScreenShot }: Props) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useFocusEffect(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      capturePostHogScreen(screenName);
      enterPage(screenName);
    }, PAUSE);
  });

  return <PostHogScreenShot properties={NO_PROPERTIES} onScreenShot={onScreenShot} />;
};
