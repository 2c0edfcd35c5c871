import type { PostHogProperties } from '@/platform/posthog/types';
import { getBranchUTMTagsStorage } from './utmTags';

/** Properties of a product event. Those that are `undefined` aren't sent. */
export type EventProperties = Record<string, PostHogProperties[string] | undefined>;

/** Removes undefined properties, and adds the tags of the last opened link, which replace properties of the same name. */
export const withLinkTags = async (properties: EventProperties = {}): Promise<PostHogProperties> => {
  const sent: PostHogProperties = {};
  for (const [name, value] of Object.entries(properties)) {
    if (value !== undefined) sent[name] = value;
  }
  return { ...sent, ...(await getBranchUTMTagsStorage()) };
};
