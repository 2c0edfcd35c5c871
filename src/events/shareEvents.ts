import type { ProductResponse } from '@/api/packages/fetchProduct';
import { addOneSignalOutcome } from '@/base/analytics/oneSignalOutcomes';
import { addOneSignalTags } from '@/base/analytics/oneSignalTags';
import { combineEmitters, emitterTo } from './emitter';
import { itemPriceOf } from './items';
import { toAppsFlyer, toFacebookCustom, toFirebase, toPostHog } from './services';

/** The outcome of a product's share sheet. */
export type ShareStatus = 'shared' | 'dismissed' | 'error';

type Product = ProductResponse['data'];
type Share = { product?: Product; status: ShareStatus };

const METHOD = 'native_share_sheet';
const SOURCE = 'product_detail';

const shareRecord = ({ id, attributes }: Product) => ({
  content_type: 'product',
  content_id: id,
  content_title: attributes.title || 'Shared Content',
  method: METHOD,
  source: SOURCE,
  product_category: attributes.category,
  price: itemPriceOf(attributes.price),
  timestamp: new Date().toISOString(),
});

const failure = (status: ShareStatus, error = 'unknown'): Record<string, string> =>
  status === 'error' ? { error } : {};

const FIREBASE = { shared: 'share', dismissed: 'share_dismissed', error: 'share_error' };
const logShareEvent = toFirebase(
  ({ product, status }: Share) => product && [FIREBASE[status], { ...shareRecord(product), ...failure(status) }],
);

const POSTHOG = { shared: 'product_shared', dismissed: 'product_share_dismissed', error: 'product_share_error' };
const captureShareEvent = toPostHog(
  ({ product, status, errorMessage }: Share & { errorMessage?: string }) =>
    product && [POSTHOG[status], { ...shareRecord(product), ...failure(status, errorMessage) }],
);

const FACEBOOK = { shared: 'Share', dismissed: 'ShareDismissed', error: 'ShareError' };
const logFacebookShare = toFacebookCustom(({ product, status }: Share) => {
  if (!product) return;
  const { product_category = '', ...record } = shareRecord(product);
  return [FACEBOOK[status], { ...record, product_category, ...failure(status) }];
});

const APPSFLYER = { shared: 'af_share', dismissed: 'af_share_dismissed', error: 'af_share_error' };
const logAppsFlyerShare = toAppsFlyer(({ product, status }: Share) => {
  if (!product) return;
  const { content_type, content_id, content_title, product_category = '', price, timestamp } = shareRecord(product);
  return [
    APPSFLYER[status],
    {
      af_content_type: content_type,
      af_content_id: content_id,
      af_content_name: content_title,
      af_content_category: SOURCE,
      af_shared_via: METHOD,
      product_category,
      price,
      timestamp,
      ...failure(status),
    },
  ];
});

const tagShare = emitterTo(false, () => {
  addOneSignalTags({ last_shared_content: 'product', last_share_method: METHOD });
  addOneSignalOutcome({ name: 'product_shared', value: 1 });
});
const setShareTags = tagShare(({ product, status }: Share) => (product && status === 'shared' ? [] : undefined));

/** The share sheet of a product has closed. `status` says how. */
export const trackShare = combineEmitters(
  logShareEvent,
  logFacebookShare,
  logAppsFlyerShare,
  setShareTags,
  captureShareEvent,
);
