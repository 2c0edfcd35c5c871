import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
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

/** Of high importance: its notices come into view over whatever is open. */
export const declareChannel = async (channel: { id: string; name: string }): Promise<void> => {
  await setNotificationChannelAsync(channel.id, { name: channel.name, importance: AndroidImportance.HIGH });
};

export const showNotice = async ({ id, title, body, data, channelId }: LocalNotice): Promise<void> => {
  await scheduleNotificationAsync({ identifier: id, content: { title, body, data }, trigger: { channelId } });
};

const toNotice = ({ notification: { request } }: NotificationResponse): NoticeEvent => ({
  id: request.identifier,
  data: request.content.data ?? {},
});

/** Also told of the press that started the app. */
export const onNoticePressed = (listener: (notice: NoticeEvent) => void) => {
  const launchPress = getLastNotificationResponse();
  if (launchPress) {
    clearLastNotificationResponse();
    listener(toNotice(launchPress));
  }
  const subscription = addNotificationResponseReceivedListener((press) => listener(toNotice(press)));
  return () => subscription.remove();
};
