import { PAYMENT_MODES, type PaymentMode } from '@/api/orders/paymentModes';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { CURRENCY } from '@/base/config';
import {
  appsFlyerContent,
  FIREBASE_CURRENCY,
  firebaseItem,
  joinValues,
  posthogProduct,
  tikTokContent,
} from './itemFormats';
import { type AnalyticsItem, itemOf } from './items';
import {
  toAppsFlyer,
  toFacebook,
  toFacebookCatalogue,
  toFirebase,
  toOneSignalTags,
  toPostHog,
  toPostHogScreen,
  toTikTok,
} from './services';
import { useTrackOnce } from './useTrackOnce';

type Product = ProductResponse['data'];
type ProductInput = { response?: ProductResponse };

const itemOfProduct = ({ id, attributes }: Product): AnalyticsItem =>
  itemOf({
    id,
    attributes: { ...attributes, ...attributes.price, price: attributes.price.price, name: attributes.title },
  });

/** Describes the product of a page. Nothing is sent until it is loaded. */
const withProduct =
  <Call>(describe: (item: AnalyticsItem, product: Product) => Call) =>
  ({ response }: ProductInput) =>
    response && describe(itemOfProduct(response.data), response.data);

const logViewItem = toFirebase(
  withProduct((item) => ['view_item', { currency: FIREBASE_CURRENCY, items: [firebaseItem(item)] }]),
);

const captureProductView = toPostHogScreen(
  withProduct((item) => ['product', { ...posthogProduct(item), category: item.category }]),
);

const logFacebookView = toFacebook(
  withProduct(({ id, name, price }) => [
    'ViewedContent',
    { ContentType: 'product', ContentID: id, Currency: CURRENCY, Description: name },
    price,
  ]),
);

const logFacebookProductItem = toFacebookCatalogue(
  withProduct(({ price = 0 }, { id, attributes: { title, full_url, brand_name, brand_image, media } }) => [
    {
      id,
      description: '',
      imageLink: media.package?.[0]?.image ?? media.brand?.[0]?.image ?? brand_image ?? '',
      link: full_url,
      title,
      price,
      currency: CURRENCY,
      brand: brand_name,
    },
  ]),
);

const trackTikTokView = toTikTok(
  withProduct((item) => [
    'VIEW_CONTENT',
    {
      CURRENCY,
      VALUE: item.price ?? 0,
      CONTENT_TYPE: 'product',
      DESCRIPTION: `${item.name} content view`,
      CONTENTS: [{ ...tikTokContent(item), PRICE: item.price }],
    },
  ]),
);

const logAppsFlyerView = toAppsFlyer(withProduct((item) => ['af_content_view', appsFlyerContent(item)]));

const logAppsFlyerRelated = toAppsFlyer(
  withProduct((_, { attributes: { similar_brand_packages, similar_packages } }) => {
    const ids = new Set([...similar_brand_packages, ...similar_packages].map(({ id }) => id));
    if (ids.size === 0) return;
    return ['af_list_view', { af_content_type: 'related', af_content_list: joinValues([...ids]) }];
  }),
);

export const useTrackProductView = (input: ProductInput) =>
  useTrackOnce(
    input,
    logViewItem,
    captureProductView,
    logFacebookView,
    logFacebookProductItem,
    trackTikTokView,
    logAppsFlyerView,
    logAppsFlyerRelated,
  );

const addTags = toOneSignalTags((tags: Record<string, string>) => [tags]);

export const useOneSignalTagsOnce = (tags: Record<string, string>) => useTrackOnce(tags, addTags);

/** A press on a pay button of the product page. */
export const captureCheckoutClick = toPostHog(
  ({ response, payment_mode }: ProductInput & { payment_mode: PaymentMode }) =>
    response && [PAYMENT_MODES[payment_mode].productClick, posthogProduct(itemOfProduct(response.data))],
);
