import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { noteOrder, type OrderedBill } from '../orders/begunOrders';
import { findOrder } from '../orders/findOrder';
import { withRecord } from '../withRecord';

/** Turns a bill into an order, to be paid at the gateway; answers the order's slug. */
export const useCreateOfflinePaymentOrder = () =>
  useMutation({
    mutationFn: async (bill: OrderedBill) => {
      const request = apiClient.post('/api/v3/offline_payments/:id/orders', undefined, {
        params: { id: bill.id },
        findDone: () => findOrder(({ offline_payment_id }) => offline_payment_id === bill.id),
      });
      const answer = await withRecord(request, 'slug');
      const { slug } = answer.data.attributes;
      noteOrder(slug, answer, bill);
      return slug;
    },
  });
