import { storedRecord } from '@/platform/storage/storedRecord';

/** The tags of the last opened Branch link. Those that it lacks are `null`, so that no older link's value is kept. */
export type BranchUTMTags = {
  agent_id: string | null;
  ai_id: string | null;
  latest_utm_source: string | null;
  latest_utm_medium: string | null;
  latest_utm_campaign: string | null;
  latest_utm_term: string | null;
  latest_utm_content: string | null;
};

const storedTags = storedRecord<BranchUTMTags | null>('branch_utm_tags', null);
const firstSetup = storedRecord('branch_utm_tags_first_setup', false);

export const getBranchUTMTagsStorage = storedTags.read;
export const setBranchUTMTagsStorage = storedTags.write;
/** Whether PostHog has received the first link's tags with a sign-in. */
export const getBranchUTMTagsFirstSetupStorage = firstSetup.read;
export const setBranchUTMTagsFirstSetupStorage = firstSetup.write;
