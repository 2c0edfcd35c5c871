import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { failureWords } from '@/api/client/failureWords';
import { isRefused } from '@/api/client/isRefused';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { createBill, updateBill } from '@/api/walkIn/bill';
import { useIsInFront } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';
import { changeTill, dueRequest, type Held, isTillBusy, openTill, type TillEvent } from './till';

type Input = {
  start: Parameters<typeof openTill>[0];
  /** The purchase, and the step of its journey, that the bill is for. */
  orderItemId?: number;
  stepId?: number;
  /** Why the marketplace refuses the amount; nothing once there is another one. */
  onAmountRefused: (message: string | undefined) => void;
};

const howItEnded = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return 'failed';
  if (error.hasEndedSession) return 'signedOut';
  return isRefused(error) ? 'failed' : 'lost';
};

/** Whoever pauses this long has finished typing. */
const PAUSE = 750;

/** A change that was lost goes out again by itself: until the bill holds it, nothing can be paid. */
const AGAIN = 3000;

/** Sends to the marketplace what the till wants it to hold. */
export const useTill = ({ start, orderItemId, stepId, onAmountRefused }: Input) => {
  const [till, setTill] = useState(() => openTill(start));
  // A press may come before the last keystroke is drawn.
  const latest = useRef(till);
  const isOpen = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const request = (id: number | undefined, values: Held) => {
    const forItem = { associated_order_item_id: orderItemId, order_item_step_id: stepId };
    return id === undefined
      ? createBill({ ...values, ...forItem, platform: 'android' })
      : updateBill({ params: { id }, queries: values });
  };

  const send = async (values: Held) => {
    clearTimeout(nextTry.current);
    change({ type: 'sent', values });
    const { billId, turn } = latest.current;
    try {
      change({ type: 'answered', turn, billId: await request(billId, values) });
    } catch (error) {
      reportError(error);
      const how = howItEnded(error);
      if (isOpen.current && billId && how === 'failed') onAmountRefused(failureWords(error));
      change({ type: 'ended', turn, how });
      if (how === 'lost') nextTry.current = setTimeout(() => change({ type: 'returned' }), AGAIN);
    }
  };

  const change = (event: TillEvent) => {
    if (!isOpen.current) return;
    latest.current = changeTill(latest.current, event);
    setTill(latest.current);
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

  // The marketplace may be done with a bill whose payment has failed: the next try gets one of its own.
  const { billId } = till;
  const isOver = useOwnPayments().some(({ purpose, state }) => billId && purpose.bill === billId && state === 'failed');
  const beginAgain = useEffectEvent(() => {
    onAmountRefused(undefined);
    change({ type: 'over' });
  });
  useEffect(() => {
    if (isOver) beginAgain();
  }, [isOver]);

  const isInFront = useIsInFront();
  const takeUp = useEffectEvent(() => change({ type: 'returned' }));
  useEffect(() => {
    if (isInFront) takeUp();
  }, [isInFront]);

  return {
    till,
    isBusy: isTillBusy(till),
    /** The bill that may be paid at this moment, if any. */
    payableBill: () => {
      const { billId: id, failed, acknowledged } = latest.current;
      return failed || isTillBusy(latest.current) || !id || !acknowledged ? undefined : { id, ...acknowledged };
    },
    type: (amount: number) => {
      clearTimeout(timer.current);
      onAmountRefused(undefined);
      change({ type: 'typed', amount });
      timer.current = setTimeout(() => change({ type: 'paused' }), PAUSE);
    },
    chooseBranch: (id: number) => change({ type: 'branch', id }),
  };
};
