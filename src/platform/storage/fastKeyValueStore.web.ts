/*
 * Keeps values in localStorage as JSON, so that numbers and booleans come back with their type.
 * The getters share read and turn a value of another type into undefined.
 */
import { parseJson } from '../json/parseJson';
import type { FastKeyValueStore } from './types';

const PREFIX = 'fast:';

const nameOf = (key: string) => `${PREFIX}${key}`;

const read = (key: string): unknown => {
  const text = localStorage.getItem(nameOf(key));
  return text === null ? undefined : parseJson(text);
};

export const fastKeyValueStore: FastKeyValueStore = {
  // Filters and shortens in one pass: fast:goal becomes goal, and a name without the prefix adds
  // nothing.
  keys: () => Object.keys(localStorage).flatMap((name) => (name.startsWith(PREFIX) ? name.slice(PREFIX.length) : [])),
  getString: (key) => {
    const value = read(key);
    return typeof value === 'string' ? value : undefined;
  },
  getNumber: (key) => {
    const value = read(key);
    return typeof value === 'number' ? value : undefined;
  },
  getBoolean: (key) => {
    const value = read(key);
    return typeof value === 'boolean' ? value : undefined;
  },
  set: (key, value) => localStorage.setItem(nameOf(key), JSON.stringify(value)),
  delete: (key) => localStorage.removeItem(nameOf(key)),
};
