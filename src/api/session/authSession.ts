import { useQuery } from '@tanstack/react-query';
import { createStore } from '../createStore';
import { getUserSecret } from './sessionSecret';

/** Who is signed in: `id` is empty for a guest. */
export type AuthSessionState = {
  id: string;
  isAuthorized: boolean;
  /** Whose session has ended by itself: they may be back in a moment. Who signs out is forgotten. */
  expired?: string;
};

const store = createStore<AuthSessionState>({
  key: 'auth_session',
  empty: { id: '', isAuthorized: false },
  restore: async () => {
    const id = await getUserSecret();
    return id ? { id, isAuthorized: true } : undefined;
  },
});

export const useAuthSession = () => useQuery(store.query);
export const readAuthSession = store.read;
export const getAuthSession = store.get;
export const setAuthSessionState = store.set;
export const resetAuthSessionState = store.reset;
