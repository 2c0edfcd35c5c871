import sdk from 'react-native-branch';
import type { BranchSdk } from './types';

// The app asks for the link that launched it (see the getters below). As an event too, it would open its page twice.
sdk.skipCachedEvents();

export const branchSdk: BranchSdk = {
  onOpen: (listener) => sdk.subscribe({ onOpenComplete: ({ error, params }) => listener({ error, params }) }),
  getFirstReferringParams: () => sdk.getFirstReferringParams(),
  getLatestReferringParams: () => sdk.getLatestReferringParams(),
};
