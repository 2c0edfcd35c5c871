import { IS_POST_HOG_DISABLED } from '@/app/config';
import type { Properties } from '@/platform/posthog/posthog';
import { posthogClient } from './posthogClient';
import { quietly } from './quietly';
import { getBranchUTMTagsStorage } from './utmTags';

export const capturePostHogScreen = async (screenName: string, properties?: Properties) => {
  if (IS_POST_HOG_DISABLED) return;
  await quietly(async () => posthogClient.screen(screenName, { ...properties, ...(await getBranchUTMTagsStorage()) }));
};
