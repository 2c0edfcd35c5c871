import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { storedRecord } from '@/platform/storage/storedRecord';
import { quietly } from './quietly';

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
const FIRST_SETUP = 'branch_utm_tags_first_setup';

export const getBranchUTMTagsStorage = storedTags.read;
export const setBranchUTMTagsStorage = storedTags.write;

/** Whether a signed-in person was once told to the service together with the first link. */
export const getBranchUTMTagsFirstSetupStorage = async () => {
  try {
    return (await keyValueStore.getItem(FIRST_SETUP)) === 'true';
  } catch (error) {
    reportError(error);
    return false;
  }
};

export const setBranchUTMTagsFirstSetupStorage = (isSetUp: boolean) =>
  quietly(() => keyValueStore.setItem(FIRST_SETUP, String(isSetUp)));
