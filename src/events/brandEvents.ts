import type { BrandResponse } from '@/api/brands/schemas';
import { toOneSignalTags, toPostHogScreen } from './services';
import { useOnce } from './useOnce';

type BrandInput = { response?: BrandResponse };

const captureBrandView = toPostHogScreen(
  ({ response }: BrandInput) =>
    response && ['brand', { brand_id: response.data.id, brand_name: response.data.attributes.name }],
);

const tagLastBrand = toOneSignalTags(({ response }: BrandInput) => {
  const name = response?.data.attributes.name;
  return name ? [{ last_viewed_brand: name }] : undefined;
});

export const useBrandView = (input: BrandInput) => useOnce(input, captureBrandView, tagLastBrand);
