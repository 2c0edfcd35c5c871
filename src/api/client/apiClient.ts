import { API_URL } from '@/base/config';
import { fastRecord } from '@/platform/storage/fastRecord';
import { apiPaths } from '../paths';
import { expireSession, onMemberLeft } from '../session/sessionLifecycle';
import { getSessionToken } from '../session/sessionSecret';
import { appHeaders } from './appHeaders';
import { askToTryAgain } from './askToTryAgain';
import { createApiClient } from './createApiClient';
import { configureWriteOnce } from './writeOnce';

const begunWrites = fastRecord('begun_writes', {});

configureWriteOnce({ askToTryAgain, storage: begunWrites });

// Unfinished writes belong to the user who sent them.
onMemberLeft(() => begunWrites.remove());

/** The client for the marketplace. */
export const apiClient = createApiClient(API_URL, apiPaths, {
  headers: appHeaders,
  session: { getToken: getSessionToken, expireSession },
  timeLimit: 30_000,
  // Callers read an answer without content as an empty list or a missing record.
  nothing: {},
  loadDeclarations: __DEV__ ? async () => (await import('../endpoints')).applicationApiEndpoints : undefined,
});
