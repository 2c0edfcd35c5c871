import { reportCall } from '../browser/reportCall';

/** A browser has no store; the sandbox notes that it was asked. */
export const requestStoreReview = async (): Promise<void> => reportCall('store', 'request_review');
