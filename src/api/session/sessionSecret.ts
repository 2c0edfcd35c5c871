import { SERVER_SECRET_KEY } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { clearCredentials, readCredentials, saveCredentials } from '@/platform/keychain/keychain';
import type { Credentials } from '@/platform/keychain/types';
import { fastRecord } from '@/platform/storage/fastRecord';

/** What the keychain holds beside the person's id. */
type SessionSecret = {
  /** The token that speaks for the person. */
  sessionSecret: string;
  /** Their number, national digits. */
  mobile?: string;
};

type Entry = { userId: string; secret: SessionSecret };

/** What the keychain holds, read once: a keychain that is busy later signs nobody out. */
let known: Promise<Entry | null> | undefined;

/**
 * A sign-out counts from the moment it is asked for, also at the app's next start: the keychain may take its time or fail,
 * and the app may end first.
 */
const isLeft = fastRecord('is_session_left', false);

/** Whether the keychain's entry has gone. Who signs in next waits for it, or it would take theirs. */
let removal = Promise.resolve(true);

const removeEntry = () => {
  removal = clearCredentials(SERVER_SECRET_KEY).then(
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

/** Between the tries, in milliseconds. */
const RETRY_DELAYS_MS = [100, 400, 1500];

/** What fails may pass: a key that is lost for good comes as no entry at all. Only a damaged entry goes. */
const askKeychain = async <Answer>(ask: () => Promise<Answer>) => {
  for (const pause of [...RETRY_DELAYS_MS, undefined]) {
    try {
      return await ask();
    } catch (error) {
      // The message of a damaged text may quote it.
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
    const entry = await readCredentials(SERVER_SECRET_KEY);
    return entry && parseEntry(entry);
  });
};

const readEntry = async (): Promise<Entry | null> => {
  known ??= readKeychain();
  const asked = known;
  const entry = await asked;
  // Somebody may have signed in or out meanwhile.
  return asked === known ? entry : readEntry();
};

export const getSessionSecret = async () => (await readEntry())?.secret ?? false;

export const getSessionToken = async () => (await readEntry())?.secret.sessionSecret;

export const getUserSecret = async () => (await readEntry())?.userId ?? false;

export const setSessionSecret = async (userId: string, secret: SessionSecret) => {
  if (!userId) return false;
  const last = removal;
  await last;
  // They may sign out between the tries.
  const isStored = await askKeychain(
    async () => removal === last && saveCredentials(SERVER_SECRET_KEY, userId, JSON.stringify(secret)),
  );
  if (!isStored) return false;
  isLeft.remove();
  known = Promise.resolve({ userId, secret });
  return true;
};
