import type { Properties } from '@/platform/posthog/types';
import { getBranchUTMTagsStorage } from './utmTags';

/** What a product event tells. A field without a value is not sent. */
export type EventProperties = Record<string, Properties[string] | undefined>;

/** The properties as they are sent: with the link behind the visit laid over them. */
export const withLinkTags = async (properties: EventProperties = {}): Promise<Properties> => {
  const sent: Properties = {};
  for (const [name, value] of Object.entries(properties)) {
    if (value !== undefined) sent[name] = value;
  }
  return { ...sent, ...(await getBranchUTMTagsStorage()) };
};
