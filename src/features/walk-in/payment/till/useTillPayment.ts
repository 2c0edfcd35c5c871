import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useIsInFront } from '@/elements/visit/Place';

/**
 * What was begun from a till for its bill. Behind the page that says so, a paid bill makes way for the next one; for
 * something bought there is none.
 */
export const useTillPayment = (billId: number | undefined, isForItem: boolean) => {
  const navigation = useNavigation<NativeStackNavigationProp<OfflinePaymentStackParams>>();
  const { key: own } = useRoute();
  /** Perhaps that of another bill, which was this one as well. */
  const [begun, setBegun] = useState<string>();
  const { payment, standing } = usePayment(
    (purpose, slug) => slug === begun || ('bill' in purpose && purpose.bill === billId),
  );

  const makeWay = useEffectEvent((id: string) =>
    navigation.dispatch((state) => {
      const others = state.routes.filter(({ key }) => key !== own);
      const paid = { name: 'details', params: { id } };
      const next = isForItem ? others.length === 0 && paid : { name: 'create' };
      const routes = next ? state.routes.map((one) => (one.key === own ? next : one)) : others;
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    }),
  );
  const isInFront = useIsInFront();
  const paid = standing === 'paid' ? payment?.slug : undefined;
  useEffect(() => {
    if (paid && !isInFront) makeWay(paid);
  }, [paid, isInFront]);

  return {
    payment,
    standing,
    showPayment: (slug: string) => {
      setBegun(slug);
      navigation.navigate('details', { id: slug });
    },
  };
};
