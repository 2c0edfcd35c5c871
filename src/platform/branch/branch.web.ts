/*
 * Plays Branch in the browser with the sandbox's events; the first link's parameters are always
 * empty here.
 */
import { onSandboxEvent } from '../browser/onSandboxEvent';
import type { Branch, BranchParams } from './types';

export type { BranchParams } from './types';

let latest: BranchParams = {};

export const branch: Branch = {
  onOpen: (listener) =>
    onSandboxEvent('branch', (event) => {
      // An event without parameters keeps the previous ones. Only a listener of `onOpen` brings
      // `latest` up to date.
      latest = event.params ?? latest;
      listener(event);
    }),
  getFirstReferringParams: async () => ({}),
  getLatestReferringParams: async () => latest,
};
