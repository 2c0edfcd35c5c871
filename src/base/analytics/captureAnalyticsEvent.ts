import { IS_POST_HOG_DISABLED } from '../config';
import { posthogClient } from './posthogClient';
import { runSafely } from './runSafely';
import { type EventProperties, withLinkTags } from './withLinkTags';

export const captureAnalyticsEvent = async (event: string, properties?: EventProperties) => {
  if (!event || IS_POST_HOG_DISABLED) return;
  await runSafely(async () => posthogClient.capture(event, await withLinkTags(properties)));
};
