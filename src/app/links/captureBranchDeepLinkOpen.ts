import { getSessionSecret } from '@/api/session/sessionSecret';
import { posthogClient } from '@/base/analytics/posthogClient';
import { runSafely } from '@/base/analytics/runSafely';
import { setBranchUTMTagsStorage } from '@/base/analytics/utmTags';
import { IS_POST_HOG_DISABLED } from '@/base/config';
import type { BranchParams } from '@/platform/branch/types';
import { toBranchTags } from './toBranchTags';

const randomIdentity = () => Math.random().toString(36).slice(7);

const identityOf = async (params: BranchParams) => {
  const { identity_id, device_id } = (params['+user_data'] ?? {}) as BranchParams;
  if (identity_id || device_id) return String(identity_id || device_id);
  const secret = await getSessionSecret();
  const mobile = secret ? secret.mobile : '';
  return mobile || randomIdentity();
};

/** Tells PostHog about an opened Branch link, and stores the link's tags for later events. */
export const captureBranchDeepLinkOpen = (params: BranchParams) =>
  runSafely(async () => {
    if (!params['+clicked_branch_link'] || IS_POST_HOG_DISABLED) return;
    const branch_identity_id = await identityOf(params);
    const tags = toBranchTags(params);
    posthogClient.identify(branch_identity_id);
    posthogClient.capture('branch_deep_link_open', {
      agent_id: tags.agent_id,
      ai_id: tags.ai_id,
      branch_identity_id,
      utm_campaign: tags.latest_utm_campaign,
      utm_content: tags.latest_utm_content,
      utm_medium: tags.latest_utm_medium,
      utm_source: tags.latest_utm_source,
      utm_term: tags.latest_utm_term,
    });
    await setBranchUTMTagsStorage(tags);
  });
