import type { PostHogProperties } from '@/platform/posthog/types';
import { getBranchUTMTagsStorage } from './utmTags';

/** What a product event tells. A field without a value is not sent. */
export type EventProperties = Record<string, PostHogProperties[string] | undefined>;

/** The properties as they are sent: with the link behind the visit laid over them. */
export const withLinkTags = async (properties: EventProperties = {}): Promise<PostHogProperties> => {
  const sent: PostHogProperties = {};
  for (const [name, value] of Object.entries(properties)) {
    if (value !== undefined) sent[name] = value;
  }
  return { ...sent, ...(await getBranchUTMTagsStorage()) };
};
