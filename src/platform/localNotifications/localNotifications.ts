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
import type { LocalNotification, NotificationEvent } from './types';

setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

/** Creates a channel of high importance, whose notifications appear over whatever is open. */
export const declareChannel = async (channel: { id: string; name: string }): Promise<void> => {
  await setNotificationChannelAsync(channel.id, { name: channel.name, importance: AndroidImportance.HIGH });
};

export const showNotification = async ({ id, title, body, data, channelId }: LocalNotification): Promise<void> => {
  await scheduleNotificationAsync({ identifier: id, content: { title, body, data }, trigger: { channelId } });
};

const toNotification = ({ notification: { request } }: NotificationResponse): NotificationEvent => ({
  id: request.identifier,
  data: request.content.data ?? {},
});

let latest: string | undefined;

/** Also called for the press that started the app. The phone may report one press twice: as the last one, and as an event. */
export const onNotificationPressed = (listener: (notification: NotificationEvent) => void) => {
  const take = (press: NotificationResponse) => {
    clearLastNotificationResponse();
    const { request, date } = press.notification;
    const pressed = `${request.identifier} ${date}`;
    if (pressed === latest) return;
    latest = pressed;
    listener(toNotification(press));
  };
  const launchPress = getLastNotificationResponse();
  if (launchPress) take(launchPress);
  const subscription = addNotificationResponseReceivedListener(take);
  return () => subscription.remove();
};
