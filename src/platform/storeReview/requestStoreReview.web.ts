import { sendCallToSandbox } from '../browser/sendCallToSandbox';

/** A browser has no store; the sandbox notes that it was asked. */
export const requestStoreReview = async (): Promise<void> => sendCallToSandbox('store', 'request_review');
