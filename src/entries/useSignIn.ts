import { open } from '@/base/routes/moves';

/** What only members can do starts with signing in. */
export const useSignIn = () => ({ sign: () => open('sign_in_modal', { tab: 'sign_in' }) });
