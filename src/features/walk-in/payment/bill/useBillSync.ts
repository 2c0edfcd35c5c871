import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';
import { invalidateOfflinePayment } from '@/api/walkIn/invalidateOfflinePayment';
import { useCreateOfflinePayment } from '@/api/walkIn/useCreateOfflinePayment';
import { useUpdateOfflinePayment } from '@/api/walkIn/useUpdateOfflinePayment';
import { reportError } from '@/platform/errorReports/reportError';
import { type BillValues, changeBill, isBillPending, nextToSend, startBill } from './billSync';
import { readAmount } from './readAmount';

/** Whoever pauses this long has finished typing. */
const TYPED = 750;

type Input = {
  amount: number;
  branchId?: number;
  billId?: number;
  /** The purchase and the step of its journey that the bill is for. */
  orderItemId?: number;
  stepId?: number;
  /** Why the marketplace refuses the amount; nothing once it takes one. */
  onAmountRefused: (message: string | undefined) => void;
};

/** Sends what the form shows to the marketplace, one request at a time. */
export const useBillSync = ({ amount, branchId, billId, orderItemId, stepId, onAmountRefused }: Input) => {
  const [bill, change] = useReducer(changeBill, { amount, branchId, billId }, startBill);
  const { mutateAsync: create } = useCreateOfflinePayment();
  const { mutateAsync: update } = useUpdateOfflinePayment();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { round } = bill;

  const begin = async (values: BillValues) => {
    const queries = {
      ...values,
      associated_order_item_id: orderItemId,
      order_item_step_id: stepId,
      platform: 'android',
    };
    const { data } = await create({ queries });
    return Number(data.id);
  };
  const correct = async (id: number, values: BillValues) => {
    await update({ params: { id }, queries: values });
    onAmountRefused(undefined);
    await invalidateOfflinePayment({ params: { id } });
    return id;
  };

  const send = useEffectEvent(async (values: BillValues) => {
    change({ type: 'sent', values });
    try {
      const id = bill.billId ? await correct(bill.billId, values) : await begin(values);
      change({ type: 'confirmed', round, billId: id });
    } catch (error) {
      reportError(error);
      if (isEndpointError(error, 'updateOfflinePayment')) onAmountRefused(getErrorDescription(error));
      change({ type: 'failed', round });
    }
  });
  useEffect(() => {
    const values = nextToSend(bill);
    if (values) send(values);
  }, [bill]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    bill,
    isPending: isBillPending(bill),
    typeAmount: (text: string) => {
      clearTimeout(timer.current);
      change({ type: 'typing' });
      timer.current = setTimeout(() => change({ type: 'typed', amount: readAmount(text) }), TYPED);
    },
    chooseBranch: (id: number) => change({ type: 'branch', id }),
    restart: (next: { amount: number; branchId?: number }) => {
      clearTimeout(timer.current);
      change({ type: 'restart', ...next });
    },
  };
};
