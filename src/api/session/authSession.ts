import { useQuery } from '@tanstack/react-query';
import { fastRecord } from '@/platform/storage/fastRecord';
import { createStore } from '../createStore';
import { getUserSecret } from './sessionSecret';

/** The signed-in user. `id` is empty for a guest. */
type AuthSessionState = {
  id: string;
  isAuthorized: boolean;
  /** The id of a member whose session has expired, and whose data is kept for them. Not set after a sign-out. */
  expired?: string;
};

/** The session as the phone has stored it. `restoreSession` compares it with the keychain, which may have changed since. */
export const lastSession = fastRecord('last_session', { id: '', expired: '' });

const store = createStore<AuthSessionState>({
  key: 'auth_session',
  empty: { id: '', isAuthorized: false },
  restore: async () => {
    const id = await getUserSecret();
    const { expired } = lastSession.read();
    if (id) return { id, isAuthorized: true };
    return expired ? { id: '', isAuthorized: false, expired } : undefined;
  },
});

export const useAuthSession = () => useQuery(store.query);
export const readAuthSession = store.read;
export const getAuthSession = store.get;
export const setAuthSessionState = store.set;
export const resetAuthSessionState = store.reset;
