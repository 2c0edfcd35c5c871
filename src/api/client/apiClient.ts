import { API_URL } from '@/base/config';
import { fastRecord } from '@/platform/storage/fastRecord';
import { apiPaths } from '../paths';
import { expireSession, onForgotten } from '../session/forgetUser';
import { getSessionToken } from '../session/sessionSecret';
import { appHeaders } from './appHeaders';
import { askForMore } from './askForMore';
import { createApiClient } from './createApiClient';
import { helpWritesWith } from './writeOnce';

const begunWrites = fastRecord('begun_writes', {});

helpWritesWith({ askForMore, record: begunWrites });

// They hold what people have written.
onForgotten(({ isAwaited }) => {
  if (!isAwaited) begunWrites.remove();
});

/** The one way to the marketplace. */
export const apiClient = createApiClient(API_URL, apiPaths, {
  headers: appHeaders,
  session: { getToken: getSessionToken, expireSession },
  timeLimit: 30_000,
  // A list has no items then, and a record isn't there.
  nothing: {},
  loadDeclarations: __DEV__ ? async () => (await import('../endpoints')).applicationApiEndpoints : undefined,
});
