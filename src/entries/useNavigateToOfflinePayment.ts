import { useAuthSession } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { useSignIn } from './useSignIn';

type Params = Pick<CreateOfflinePaymentParams, 'branch_id' | 'brand_id' | 'skipBranchSelection'>;

/** Opens the payment of a bill at a branch. Guests get the sign-in instead. */
export const useNavigateToOfflinePayment = (params: Params = {}) => {
  const { data: session, isLoading } = useAuthSession();
  const { sign } = useSignIn();
  const onPress = () => {
    if (isLoading) return;
    if (session?.id) openRoute('offline_payment', { screen: 'create', params });
    else sign();
  };
  return { onPress };
};
