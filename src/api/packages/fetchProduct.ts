import { apiClient } from '../client/apiClient';
import { itemsOf } from '../itemsOf';
import { requireRecord } from '../requireRecord';

type Options = { user_location?: string; signal?: AbortSignal };

/** Loads a package. Missing parts are replaced by empty ones, so that its page can show the rest. */
export const fetchProduct = async (id: number, { user_location, signal }: Options = {}) => {
  const request = apiClient.get('/api/v3/packages/:id', { params: { id }, queries: { user_location }, signal });
  const { data } = await requireRecord(request, 'price');
  const { attributes } = data;
  const { call_to_actions: calls, media = {}, discount_campaigns = [] } = attributes;
  return {
    data: {
      ...data,
      // The cart needs an id, even if the answer lacks it.
      id: String(id),
      attributes: {
        ...attributes,
        title: attributes.title ?? '',
        media,
        call_to_actions: { primary: calls?.primary ?? { add_to_cart: false }, secondary: calls?.secondary ?? {} },
        discount_campaigns,
        isSurgery: attributes.visual_type === 'QX care',
        /** The nearest branch that offers the package. */
        location: attributes.location?.data?.attributes,
        related_contents: itemsOf([attributes.related_contents]),
        frequently_asked_questions: itemsOf([attributes.frequently_asked_questions]),
        package_reviews: itemsOf([attributes.package_reviews]),
        similar_packages: itemsOf([attributes.similar_packages]),
        similar_brand_packages: itemsOf([attributes.similar_brand_packages]),
      },
    },
  };
};

/** A package as the app uses it. What the service sends is `RawProductResponse`. */
export type ProductResponse = Awaited<ReturnType<typeof fetchProduct>>;
