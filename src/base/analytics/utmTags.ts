import { keyValueStore } from '@/platform/storage/keyValueStore';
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

const TAGS = 'branch_utm_tags';
const FIRST_SETUP = 'branch_utm_tags_first_setup';

export const getBranchUTMTagsStorage = async (): Promise<BranchUTMTags | null> => {
  try {
    return JSON.parse((await keyValueStore.getItem(TAGS)) ?? 'null');
  } catch {
    return null;
  }
};

export const setBranchUTMTagsStorage = (tags: BranchUTMTags) =>
  quietly(() => keyValueStore.setItem(TAGS, JSON.stringify(tags)));

/** Whether a signed-in person was once told to the service together with the first link. */
export const getBranchUTMTagsFirstSetupStorage = async () => {
  try {
    return (await keyValueStore.getItem(FIRST_SETUP)) === 'true';
  } catch {
    return false;
  }
};

export const setBranchUTMTagsFirstSetupStorage = (isSetUp: boolean) =>
  quietly(() => keyValueStore.setItem(FIRST_SETUP, String(isSetUp)));
