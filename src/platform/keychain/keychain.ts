import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Credentials } from './types';

/** The store's keys take letters, digits, ".", "-" and "_" only. */
const keyOf = (server: string) =>
  `credentials.${server.replace(/[^A-Za-z0-9.-]/g, (sign) => `_${sign.charCodeAt(0).toString(16)}_`)}`;

export const readCredentials = async (server: string): Promise<Credentials | null> => {
  const text = await getItemAsync(keyOf(server));
  return text === null ? null : JSON.parse(text);
};

export const saveCredentials = async (server: string, username: string, password: string): Promise<boolean> => {
  await setItemAsync(keyOf(server), JSON.stringify({ username, password }));
  return true;
};

export const clearCredentials = (server: string): Promise<void> => deleteItemAsync(keyOf(server));
