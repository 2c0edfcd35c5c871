/*
 * Gets the store's answer from the sandbox, whose JSON must already have the fields of
 * StoreVersion.
 */
import type { StoreVersion } from './types';

export const lookUpStoreVersion = async (): Promise<StoreVersion> => {
  const response = await fetch('/sandbox/store');
  if (!response.ok) throw new Error('No store here');
  return response.json();
};
