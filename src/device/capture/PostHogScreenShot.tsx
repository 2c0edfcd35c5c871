import { use, useEffect, useEffectEvent } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { haptics } from '@/elements/haptics';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import type { PostHogProperties } from '@/platform/posthog/types';
import { onScreenshot } from '@/platform/screenshots/onScreenshot';
import { ScreenshotContext } from './ScreenshotContext';

type Props = {
  /** Describes the screen for analytics. Screenshots are ignored while this is missing. */
  properties?: PostHogProperties;
  /** Whether the `ShareableScreen` around it offers the screen as a card to share. */
  isShareable?: boolean;
};

/**
 * Takes no screenshots itself. When the user takes one while this screen is in front, it offers the screen as a card to share and
 * reports to analytics.
 */
export const PostHogScreenShot = ({ properties, isShareable = true }: Props) => {
  const offerScreen = use(ScreenshotContext);
  const { data: session } = useAuthSession();
  const { data: device } = useDeviceSession();

  const notice = useEffectEvent(() => {
    haptics.success();
    if (isShareable) offerScreen?.();
    captureAnalyticsEvent('user_screenshot_taken', { ...properties, user_id: session?.id || device?.id || null });
  });

  const isWatching = useIsInFront() && properties !== undefined;
  useEffect(() => (isWatching ? onScreenshot(() => notice()) : undefined), [isWatching]);
  return null;
};
