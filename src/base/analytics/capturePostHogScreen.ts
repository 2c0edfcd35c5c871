import { IS_POST_HOG_DISABLED } from '../config';
import { posthogClient } from './posthogClient';
import { runSafely } from './runSafely';
import { type EventProperties, withLinkTags } from './withLinkTags';

export const capturePostHogScreen = async (screenName: string, properties?: EventProperties) => {
  if (IS_POST_HOG_DISABLED) return;
  await runSafely(async () => posthogClient.screen(screenName, await withLinkTags(properties)));
};
