import type { LocalNotice, NoticeListener } from './types';

export type { LocalNotice } from './types';

const deliveries = new Set<NoticeListener>();
const presses = new Set<NoticeListener>();

const join = (listeners: Set<NoticeListener>) => (listener: NoticeListener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const declareChannel = async (_channel: { id: string; name: string }): Promise<void> => {};

export const showNotice = async ({ id, data }: LocalNotice): Promise<void> => {
  for (const listener of deliveries) listener({ id, data });
};

export const onNoticeDelivered = join(deliveries);

export const onNoticePressed = join(presses);
