import { openRoute } from '@/base/routes/navigation';

/** Opens the sign-in, for actions that need a member. */
export const useSignIn = () => ({ sign: () => openRoute('sign_in_modal', { tab: 'sign_in' }) });
