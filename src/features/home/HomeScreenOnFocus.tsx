import { useEffect, useRef } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import { incrementListViewCount } from '@/base/analytics/createViewCounter';
import { trackPage } from '@/base/analytics/trackPage';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { useIsInFront, useVisit } from '@/elements/visit/VisitProvider';

const REPORT_DELAY_MS = 1000;
const NO_PROPERTIES = {};

/** Reports views of the home, also when the user changes. Several short ones on the way to other pages count as one. */
export const HomeScreenOnFocus = () => {
  const visit = useVisit();
  const isInFront = useIsInFront();
  const userId = useAuthSession().data?.id;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!isInFront) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      capturePostHogScreen('home');
      // If the user has moved on, the other page has already been reported as the current one.
      if (visit.isInFront()) trackPage('home');
      else incrementListViewCount();
    }, REPORT_DELAY_MS);
  }, [isInFront, userId, visit]);

  return <PostHogScreenShot properties={NO_PROPERTIES} />;
};
