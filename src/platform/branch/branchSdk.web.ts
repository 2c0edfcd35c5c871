import { onSandboxEvent } from '../browser/onSandboxEvent';
import type { BranchParams, BranchSdk } from './types';

/** The link that launched the app, from the page's URL: "/?branch={"$deeplink_path":"brand/details/9", ...}". */
const launchText = new URLSearchParams(location.search).get('branch');

/** Like the service, the browser remembers the first link as the one that led to the installation. */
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
