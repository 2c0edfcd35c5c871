import { showBanner } from '../browser/showBanner';
import { createListeners } from '../listeners/createListeners';
import type { LocalNotice, NoticeEvent } from './types';

const presses = createListeners<NoticeEvent>();

/** Does nothing: browsers have no notification channels. */
export const declareChannel = async (_channel: { id: string; name: string }): Promise<void> => {};

export const showNotice = async ({ id, title, body, data }: LocalNotice): Promise<void> => {
  showBanner({ title, body, onPress: () => presses.notify({ id, data }) });
};

export const onNoticePressed = presses.add;
