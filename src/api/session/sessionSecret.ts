import { KEYCHAIN_SERVICE } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { clearCredentials, readCredentials, saveCredentials } from '@/platform/keychain/keychain';
import type { Credentials } from '@/platform/keychain/types';
import { fastRecord } from '@/platform/storage/fastRecord';

/** The data that the keychain stores with the user's id. */
type SessionSecret = {
  /** The token for the marketplace. */
  sessionSecret: string;
  /** The user's phone number in national format, digits only. */
  mobile?: string;
};

type Entry = { userId: string; secret: SessionSecret };

/** The keychain's entry. It is read only once, so that a keychain that fails later signs nobody out. */
let known: Promise<Entry | null> | undefined;

/**
 * Set at a sign-out, until the next sign-in. The app may end before the keychain has deleted its entry, or the deletion may fail:
 * the next start must not sign the user in again.
 */
const isLeft = fastRecord('is_session_left', false);

/** The last deletion of the keychain's entry. The next sign-in waits for it, or it would delete the new entry. */
let removal = Promise.resolve(true);

const removeEntry = () => {
  removal = clearCredentials(KEYCHAIN_SERVICE).then(
    () => true,
    (error) => {
      reportError(error);
      return false;
    },
  );
  return removal;
};

export const clearSessionSecret = () => {
  isLeft.write(true);
  known = Promise.resolve(null);
  return removeEntry();
};

const parseEntry = ({ username, password }: Credentials): Entry => {
  const secret: Partial<SessionSecret> | null = JSON.parse(password);
  if (typeof secret?.sessionSecret !== 'string' || !secret.sessionSecret) throw new SyntaxError('There is no token');
  return { userId: username, secret: { ...secret, sessionSecret: secret.sessionSecret } };
};

const RETRY_DELAYS_MS = [100, 400, 1500];

/** Retries, as errors may be temporary: an entry whose key is lost reads as missing. Only a damaged entry is deleted. */
const askKeychain = async <Answer>(ask: () => Promise<Answer>) => {
  for (const pause of [...RETRY_DELAYS_MS, undefined]) {
    try {
      return await ask();
    } catch (error) {
      // The message of a `SyntaxError` may quote the token.
      reportError(error, { unless: 'SyntaxError' });
      if (error instanceof SyntaxError) {
        removeEntry();
        return null;
      }
      if (pause) await new Promise((done) => setTimeout(done, pause));
    }
  }
  return null;
};

const readKeychain = async (): Promise<Entry | null> => {
  if (isLeft.read()) {
    removeEntry();
    return null;
  }
  return askKeychain(async () => {
    const entry = await readCredentials(KEYCHAIN_SERVICE);
    return entry && parseEntry(entry);
  });
};

const readEntry = async (): Promise<Entry | null> => {
  known ??= readKeychain();
  const asked = known;
  const entry = await asked;
  // The user may have signed in or out meanwhile.
  return asked === known ? entry : readEntry();
};

export const getSessionSecret = async () => (await readEntry())?.secret ?? false;

export const getSessionToken = async () => (await readEntry())?.secret.sessionSecret;

/** Returns the signed-in member's id, not a secret. `false` if there is none. */
export const getUserSecret = async () => (await readEntry())?.userId ?? false;

export const setSessionSecret = async (userId: string, secret: SessionSecret) => {
  if (!userId) return false;
  const last = removal;
  await last;
  // A sign-out between the tries ends them.
  const isStored = await askKeychain(
    async () => removal === last && saveCredentials(KEYCHAIN_SERVICE, userId, JSON.stringify(secret)),
  );
  if (!isStored) return false;
  isLeft.remove();
  known = Promise.resolve({ userId, secret });
  return true;
};
