import { useQuery } from '@tanstack/react-query';
import { fastRecord } from '@/platform/storage/fastRecord';
import { createStore } from '../createStore';
import { getUserSecret } from './sessionSecret';

/** Who is signed in: `id` is empty for a guest. */
type AuthSessionState = {
  id: string;
  isAuthorized: boolean;
  /** Whose session has ended by itself: they may be back in a moment, or another day. Who signs out is forgotten. */
  expired?: string;
};

/** The same when the app last ended, whatever has become of the keychain since. */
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
