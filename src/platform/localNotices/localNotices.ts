import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { createListeners } from '../listeners/createListeners';
import type { LocalNotice, NoticeEvent } from './types';

export type { LocalNotice } from './types';

setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

const deliveries = createListeners<NoticeEvent>();

/** Of high importance: its notices come into view over whatever is open. */
export const declareChannel = async (channel: { id: string; name: string }): Promise<void> => {
  await setNotificationChannelAsync(channel.id, { name: channel.name, importance: AndroidImportance.HIGH });
};

export const showNotice = async ({ id, title, body, data, channelId }: LocalNotice): Promise<void> => {
  await scheduleNotificationAsync({ identifier: id, content: { title, body, data }, trigger: { channelId } });
  deliveries.tell({ id, data });
};

export const onNoticeDelivered = deliveries.add;

export const onNoticePressed = (listener: (notice: NoticeEvent) => void) => {
  const subscription = addNotificationResponseReceivedListener(({ notification: { request } }) =>
    listener({ id: request.identifier, data: request.content.data ?? {} }),
  );
  return () => subscription.remove();
};
