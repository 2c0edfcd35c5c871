import { IS_POST_HOG_DISABLED } from '../config';
import { posthogClient } from './posthogClient';
import { quietly } from './quietly';
import { type EventProperties, withLinkTags } from './withLinkTags';

export const capturePostHogScreen = async (screenName: string, properties?: EventProperties) => {
  if (IS_POST_HOG_DISABLED) return;
  await quietly(async () => posthogClient.screen(screenName, await withLinkTags(properties)));
};
