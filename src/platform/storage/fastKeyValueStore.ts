/*
 * Keeps values in a single MMKV instance that all callers share; it stores numbers and booleans
 * natively, without a detour through text.
 */
import { createMMKV } from 'react-native-mmkv';
import type { FastKeyValueStore } from './types';

const store = createMMKV();

export const fastKeyValueStore: FastKeyValueStore = {
  keys: () => store.getAllKeys(),
  getString: (key) => store.getString(key),
  getNumber: (key) => store.getNumber(key),
  getBoolean: (key) => store.getBoolean(key),
  set: (key, value) => store.set(key, value),
  delete: (key) => {
    store.remove(key);
  },
};
