/*
 * Passes on link data from the Branch SDK, cutting the event of an opened link down to `error` and
 * `params`.
 */
import sdk from 'react-native-branch';
import type { Branch } from './types';

export type { BranchParams } from './types';

export const branch: Branch = {
  onOpen: (listener) => sdk.subscribe({ onOpenComplete: ({ error, params }) => listener({ error, params }) }),
  getFirstReferringParams: () => sdk.getFirstReferringParams(),
  getLatestReferringParams: () => sdk.getLatestReferringParams(),
};
