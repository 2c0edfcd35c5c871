import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { formatFailure } from '@/api/client/formatFailure';
import { isRefused } from '@/api/client/isRefused';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { createBill, updateBill } from '@/api/walkIn/bill';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import {
  type BillDraftEvent,
  type BillValues,
  changeBillDraft,
  dueRequest,
  isBillDraftPending,
  startBillDraft,
} from './billDraft';

type Input = {
  start: Parameters<typeof startBillDraft>[0];
  /** The purchased item, and the step of its journey, that the bill is for. */
  orderItemId?: number;
  stepId?: number;
  /** Gets the marketplace's reason for refusing the bill's values, or `undefined` once they are sent again. */
  onRefused: (message: string | undefined) => void;
};

/** Whether the same request may succeed later. */
const isLost = (error: unknown) => error instanceof ApiRequestError && !error.hasEndedSession && !isRefused(error);

/** A user who pauses this long has finished typing. */
const TYPING_PAUSE_MS = 750;

/** A lost change is sent again by itself: nothing can be paid until the marketplace has it. */
const RETRY_AFTER_MS = 3000;

/** Keeps the marketplace's bill up to date with the payment form. */
export const useBillDraft = ({ start, orderItemId, stepId, onRefused }: Input) => {
  const [draft, setDraft] = useState(() => startBillDraft(start));
  // Pay may be pressed before the last keystroke is rendered.
  const latest = useRef(draft);
  const isOpen = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const request = (id: number | undefined, values: BillValues) => {
    const forItem = { associated_order_item_id: orderItemId, order_item_step_id: stepId };
    return id === undefined
      ? createBill({ ...values, ...forItem, platform: 'android' })
      : updateBill({ params: { id }, queries: values });
  };

  const send = async (values: BillValues) => {
    clearTimeout(nextTry.current);
    change({ type: 'sent', values });
    const { billId, turn } = latest.current;
    try {
      change({ type: 'answered', turn, billId: await request(billId, values) });
    } catch (error) {
      reportError(error);
      change({ type: 'failed', turn });
      if (isLost(error)) nextTry.current = setTimeout(() => change({ type: 'returned' }), RETRY_AFTER_MS);
      else if (isOpen.current && latest.current.hasFailed) onRefused(formatFailure(error));
    }
  };

  const change = (event: BillDraftEvent) => {
    if (!isOpen.current) return;
    const { hasFailed } = latest.current;
    latest.current = changeBillDraft(latest.current, event);
    if (hasFailed && !latest.current.hasFailed) onRefused(undefined);
    setDraft(latest.current);
    const values = dueRequest(latest.current);
    if (values) send(values);
  };

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearTimeout(timer.current);
      clearTimeout(nextTry.current);
    };
  }, []);

  // After a failed payment the marketplace may not accept the bill any more: the next try creates a new one.
  const { billId } = draft;
  const isOver = useOwnPayments().some(({ purpose, state }) => billId && purpose.bill === billId && state === 'failed');
  const restart = useEffectEvent(() => change({ type: 'over' }));
  useEffect(() => {
    if (isOver) restart();
  }, [isOver]);

  const isInFront = useIsInFront();
  const resume = useEffectEvent(() => change({ type: 'returned' }));
  useEffect(() => {
    if (isInFront) resume();
  }, [isInFront]);

  return {
    draft,
    isBusy: isBillDraftPending(draft),
    /** The bill, if it may be paid at this moment. */
    payableBill: () => {
      const { billId: id, hasFailed, acknowledged } = latest.current;
      return hasFailed || isBillDraftPending(latest.current) || !id || !acknowledged
        ? undefined
        : { id, ...acknowledged };
    },
    typeAmount: (amount: number) => {
      clearTimeout(timer.current);
      change({ type: 'typed', amount });
      timer.current = setTimeout(() => change({ type: 'paused' }), TYPING_PAUSE_MS);
    },
    chooseBranch: (id: number) => change({ type: 'branch', id }),
  };
};
