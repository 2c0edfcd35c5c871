import { requestReview } from 'expo-store-review';

/** The store's own question for a rating. Whether it is shown is up to the store. */
export const requestStoreReview = (): Promise<void> => requestReview();
