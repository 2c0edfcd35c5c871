import { IS_POST_HOG_DISABLED } from '../config';
import { posthogClient } from './posthogClient';
import { runSafely } from './runSafely';
import { type EventProperties, withLinkTags } from './withLinkTags';

/** Sends an event to PostHog only. The shop's events go through `src/events`, which also informs the other services. */
export const captureAnalyticsEvent = async (event: string, properties?: EventProperties) => {
  if (!event || IS_POST_HOG_DISABLED) return;
  await runSafely(async () => posthogClient.capture(event, await withLinkTags(properties)));
};
