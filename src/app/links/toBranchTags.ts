import type { BranchUTMTags } from '@/base/analytics/utmTags';
import type { BranchParams } from '@/platform/branch/types';

const getBranchParamString = (value: unknown) => {
  if (value === undefined || value === null) return null;
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
};

/** The campaign tags of a Branch link. Missing ones are `null`, so that the tags of two links never mix. */
export const toBranchTags = (params: BranchParams): BranchUTMTags => ({
  agent_id: getBranchParamString(params['agent-id']),
  ai_id: getBranchParamString(params['ai-id']),
  latest_utm_campaign: getBranchParamString(params.utm_campaign),
  latest_utm_content: getBranchParamString(params.utm_content),
  latest_utm_medium: getBranchParamString(params.utm_medium),
  latest_utm_source: getBranchParamString(params.utm_source),
  latest_utm_term: getBranchParamString(params.utm_term),
});
