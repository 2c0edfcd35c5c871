import { IS_POST_HOG_DISABLED } from '@/app/config';
import type { Properties } from '@/platform/posthog/posthog';
import { posthogClient } from './posthogClient';
import { quietly } from './quietly';
import { getBranchUTMTagsStorage } from './utmTags';

/** Sends a product event, with the link behind the visit laid over its properties. */
export const captureAnalyticsEvent = async (event: string, properties?: Properties) => {
  if (!event || IS_POST_HOG_DISABLED) return;
  await quietly(async () => posthogClient.capture(event, { ...properties, ...(await getBranchUTMTagsStorage()) }));
};
