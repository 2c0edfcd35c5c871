import sdk from 'react-native-branch';
import type { BranchSdk } from './types';

// Of the link that launched the app the questions below tell; as an event it would open its page a second time.
sdk.skipCachedEvents();

export const branchSdk: BranchSdk = {
  onOpen: (listener) => sdk.subscribe({ onOpenComplete: ({ error, params }) => listener({ error, params }) }),
  getFirstReferringParams: () => sdk.getFirstReferringParams(),
  getLatestReferringParams: () => sdk.getLatestReferringParams(),
};
