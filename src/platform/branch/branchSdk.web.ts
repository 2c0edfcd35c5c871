import { onSandboxEvent } from '../browser/onSandboxEvent';
import type { BranchParams, BranchSdk } from './types';

/** The app's address brings along the link behind a launch: "/?branch={"$deeplink_path":"brand/details/9", ...}". */
const launchText = new URLSearchParams(location.search).get('branch');

/** As the service does, the browser remembers for good which link led to the install: the first one. */
const FIRST = 'branch:first';
if (launchText && !localStorage.getItem(FIRST)) localStorage.setItem(FIRST, launchText);

const parse = (text: string | null): BranchParams => JSON.parse(text ?? '{}');

let latest: BranchParams | undefined;

export const branchSdk: BranchSdk = {
  onOpen: (listener) =>
    onSandboxEvent('branch', (event) => {
      latest = event.params ?? latest;
      listener(event);
    }),
  getFirstReferringParams: async () => parse(localStorage.getItem(FIRST)),
  getLatestReferringParams: async () => latest ?? parse(launchText),
};
