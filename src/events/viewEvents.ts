import type { BranchResponse } from '@/api/branches/schemas';
import type { BrandResponse } from '@/api/brands/schemas';
import type { HighlightsResponse } from '@/api/highlights/schemas';
import { toOneSignalTags, toPostHogScreen } from './services';
import { useTrackOnce } from './useTrackOnce';

type View<Response> = { response?: Response };

const captureBrandView = toPostHogScreen(
  ({ response }: View<BrandResponse>) =>
    response && ['brand', { brand_id: response.data.id, brand_name: response.data.attributes.name }],
);

const tagLastBrand = toOneSignalTags(({ response }: View<BrandResponse>) => {
  const name = response?.data.attributes.name;
  return name ? [{ last_viewed_brand: name }] : undefined;
});

export const useTrackBrandView = (input: View<BrandResponse>) => useTrackOnce(input, captureBrandView, tagLastBrand);

const captureBranchView = toPostHogScreen(
  ({ response }: View<BranchResponse>) =>
    response && ['branch', { branch_id: response.data.id, branch_name: response.data.attributes.name }],
);

export const usePostHogBranchView = (input: View<BranchResponse>) => useTrackOnce(input, captureBranchView);

/** The typos in these names must stay: existing reports depend on them. */
const captureHighlightView = toPostHogScreen(
  ({ response }: View<HighlightsResponse>) =>
    response && [
      'highlight',
      { highligh_id: response.data.id, highligh_name: response.data.attributes.template?.header },
    ],
);

export const usePostHogHighlightView = (input: View<HighlightsResponse>) => useTrackOnce(input, captureHighlightView);

type Purchase = { screen: 'order' | 'offline_order'; shown?: { name?: string; category?: string; brand?: string } };

const capturePurchaseView = toPostHogScreen(({ screen, shown }: Purchase) => shown && [screen, shown]);

export const useTrackPurchaseView = (input: Purchase) => useTrackOnce(input, capturePurchaseView);
