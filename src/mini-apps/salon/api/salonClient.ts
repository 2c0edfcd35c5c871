/*
 * Creates the shared client for the salon service. The schemas are imported on demand, and only in
 * development builds.
 */
import { createApiClient } from '@/api/client/createApiClient';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import { salonPaths } from './paths';

export const salonClient = createApiClient(`${GOOGLE_CLOUD_FUNCTIONS_BASE_URL}/salonSeekerApi`, salonPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).salonEndpoints : undefined,
});
