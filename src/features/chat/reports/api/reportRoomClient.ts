import { createApiClient } from '@/api/client/createApiClient';
import { EHR_FUNCTIONS_BASE_URL } from '@/base/config';
import { reportRoomPaths } from './paths';

export const reportRoomClient = createApiClient(EHR_FUNCTIONS_BASE_URL, reportRoomPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).reportRoomEndpoints : undefined,
});
