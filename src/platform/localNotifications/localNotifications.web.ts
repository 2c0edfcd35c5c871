import { showBanner } from '../browser/showBanner';
import { createListeners } from '../listeners/createListeners';
import type { LocalNotification, NotificationEvent } from './types';

const presses = createListeners<NotificationEvent>();

/** Does nothing: browsers have no notification channels. */
export const declareChannel = async (_channel: { id: string; name: string }): Promise<void> => {};

export const showNotification = async ({ id, title, body, data }: LocalNotification): Promise<void> => {
  showBanner({ title, body, onPress: () => presses.notify({ id, data }) });
};

export const onNotificationPressed = presses.add;
