import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Debt } from '@/api/orders/payments';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useIsInFront } from '@/elements/visit/VisitProvider';

/**
 * The payment state of the form's bill. Once it is paid and another page is in front, an empty form for the next bill
 * replaces this one. The form for a purchased item has no next bill: it is removed or, if it is the only page, replaced
 * by the payment's page.
 */
export const useOfflinePaymentStatus = (debt: Debt) => {
  const navigation = useNavigation();
  const { key: own } = useRoute();
  const isInFront = useIsInFront();
  const payment = usePayment(debt);
  const paid = payment.paid?.slug;

  const replaceForm = useEffectEvent((id: string) =>
    navigation.dispatch((state) => {
      const others = state.routes.filter(({ key }) => key !== own);
      const page = { name: 'details', params: { id } };
      const next = debt.purpose.item === undefined ? { name: 'create' } : others.length === 0 && page;
      const routes = next ? state.routes.map((route) => (route.key === own ? next : route)) : others;
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    }),
  );
  useEffect(() => {
    if (paid && !isInFront) replaceForm(paid);
  }, [paid, isInFront]);

  return payment;
};
