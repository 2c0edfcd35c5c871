import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { reportError } from '@/platform/errorReports/reportError';
import { requestStoreReview } from '@/platform/storeReview/requestStoreReview';

/** Opens the store's own prompt to rate the app, a moment after a success. Not used yet. */
export const useInAppReview = ({ timeout = 1000 }: { timeout?: number } = {}) => ({
  triggerInAppReview: async (delay = timeout) => {
    if (delay > 0) await new Promise((done) => setTimeout(done, delay));
    captureAnalyticsEvent('app_store_review_user_prompted_for_review');
    await requestStoreReview().catch(reportError);
  },
});
