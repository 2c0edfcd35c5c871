import { navigationRef } from '@/base/routes/moves';

/** The order whose payment is on the page in front, if that is one. */
export const paymentInFront = () => {
  const root = navigationRef.getRootState()?.routes.at(-1)?.name;
  const { name, params } = (navigationRef.getCurrentRoute() ?? {}) as { name?: string; params?: { id?: string } };
  return (root === 'payment' || root === 'offline_payment') && name === 'details' ? params?.id : undefined;
};
