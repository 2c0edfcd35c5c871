import { reportError } from '../errorReports/reportError';
import type { Credentials } from './types';

/**
 * The browser stores a key that can be used but not read, and the credentials encrypted with it. Outside of this browser
 * profile both are worthless.
 */
const STORE = 'keychain';
const KEY = 'key';

type Locked = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => fail(request.error);
  });

const open = () => {
  const request = indexedDB.open(STORE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return resultOf(request);
};

const withStore = async <Result>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<Result>) => {
  const database = await open();
  try {
    return await resultOf(work(database.transaction(STORE, mode).objectStore(STORE)));
  } finally {
    database.close();
  }
};

const read = (name: string) => withStore('readonly', (store) => store.get(name));

const getKey = async (): Promise<CryptoKey> => {
  const known: CryptoKey | undefined = await read(KEY);
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  try {
    await withStore('readwrite', (store) => store.add(made, KEY));
    return made;
  } catch (error) {
    // Another tab was faster: its key counts.
    reportError(error, { unless: 'ConstraintError' });
    return read(KEY);
  }
};

const entryOf = (server: string) => `credentials ${server}`;

export const readCredentials = async (server: string): Promise<Credentials | null> => {
  const locked: Locked | undefined = await read(entryOf(server));
  if (!locked) return null;
  try {
    const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: locked.iv }, await getKey(), locked.data);
    return JSON.parse(new TextDecoder().decode(data));
  } catch (error) {
    // The credentials were encrypted with a key that is lost. A phone returns null in that case.
    if (error instanceof DOMException && error.name === 'OperationError') return null;
    throw error;
  }
};

export const saveCredentials = async (server: string, username: string, password: string): Promise<boolean> => {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify({ username, password }));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
  await withStore('readwrite', (store) => store.put({ iv, data } satisfies Locked, entryOf(server)));
  return true;
};

export const clearCredentials = async (server: string): Promise<void> => {
  await withStore('readwrite', (store) => store.delete(entryOf(server)));
};
