import { storedRecord } from '@/platform/storage/storedRecord';

/** Where the last opened Branch link came from. It always describes one link: what that link lacked is null. */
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
/** Whether a signed-in person was once told to the service together with the first link. */
const firstSetup = storedRecord('branch_utm_tags_first_setup', false);

export const getBranchUTMTagsStorage = storedTags.read;
export const setBranchUTMTagsStorage = storedTags.write;
export const getBranchUTMTagsFirstSetupStorage = firstSetup.read;
export const setBranchUTMTagsFirstSetupStorage = firstSetup.write;
