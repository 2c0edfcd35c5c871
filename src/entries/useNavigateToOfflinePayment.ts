import { useAuthSession } from '@/api/session/authSession';
import { open } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { useSignIn } from './useSignIn';

/** Whose bill, and what the form asks about it. */
type Given = Pick<
  CreateOfflinePaymentParams,
  | 'associated_order_item_id'
  | 'associated_order_id'
  | 'branch_id'
  | 'brand_id'
  | 'skipBranchSelection'
  | 'preventConsumptionChange'
  | 'isCouponAvailable'
>;

/** Empty texts and 0 say nothing; a `false` does. */
const withoutEmpty = (params: CreateOfflinePaymentParams): CreateOfflinePaymentParams =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value || value === false));

/** Opens the payment of a bill at a branch; a guest signs in first. */
export const useNavigateToOfflinePayment = (given: Given = {}) => {
  const { data: session, isLoading } = useAuthSession();
  const { sign } = useSignIn();

  const onPressWithStep = (
    order_item_step_id?: CreateOfflinePaymentParams['order_item_step_id'],
    consumption?: number,
  ) => {
    if (isLoading) return;
    if (!session?.id) return sign();
    open('offline_payment', {
      screen: 'create',
      params: withoutEmpty({ ...given, order_item_step_id, consumption }),
    });
  };

  return { onPress: () => onPressWithStep(), onPressWithStep };
};
