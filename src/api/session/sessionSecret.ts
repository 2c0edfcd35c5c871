import { SERVER_SECRET_KEY } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { readCredentials, removeCredentials, writeCredentials } from '@/platform/keychain/keychain';

/** What the keychain holds beside the person's id. */
type SessionSecret = {
  /** The token that speaks for the person. */
  sessionSecret: string;
  /** Their number, national digits. */
  mobile?: string;
};

/** A sign-out counts from the moment it is asked for, however long the keychain takes and even if it fails. */
let isCleared = false;

export const clearSessionSecret = async () => {
  isCleared = true;
  try {
    await removeCredentials(SERVER_SECRET_KEY);
    return true;
  } catch (error) {
    reportError(error);
    return false;
  }
};

const parseSecret = (text: string): SessionSecret => {
  const secret: Partial<SessionSecret> | null = JSON.parse(text);
  if (typeof secret?.sessionSecret !== 'string' || !secret.sessionSecret) throw new Error('The entry has no token');
  return { ...secret, sessionSecret: secret.sessionSecret };
};

/** An entry that can't be read is of no use to anybody: it goes, and the person signs in again. */
const readEntry = async () => {
  try {
    const entry = isCleared ? null : await readCredentials(SERVER_SECRET_KEY);
    return entry && !isCleared ? { userId: entry.username, secret: parseSecret(entry.password) } : undefined;
  } catch (error) {
    // The message of a damaged text may quote it.
    reportError(error, { unless: 'SyntaxError' });
    await clearSessionSecret();
    return undefined;
  }
};

export const getSessionSecret = async () => (await readEntry())?.secret ?? false;

export const getUserSecret = async () => (await readEntry())?.userId ?? false;

export const setSessionSecret = async (userId: string, secret: SessionSecret) => {
  if (!userId) return false;
  try {
    const isStored = await writeCredentials(SERVER_SECRET_KEY, userId, JSON.stringify(secret));
    if (isStored) isCleared = false;
    return isStored;
  } catch (error) {
    reportError(error);
    return false;
  }
};
