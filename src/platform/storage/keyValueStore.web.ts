/*
 * Keeps texts in localStorage under their plain keys; being async, the methods reject where
 * localStorage throws.
 */
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};
