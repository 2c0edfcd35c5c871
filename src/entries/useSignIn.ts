import { openRoute } from '@/base/routes/navigation';

/** What only members can do starts with signing in. */
export const useSignIn = () => ({ sign: () => openRoute('sign_in_modal', { tab: 'sign_in' }) });
