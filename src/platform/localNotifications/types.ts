export type LocalNotification = {
  id: string;
  title?: string;
  body: string;
  data: Record<string, unknown>;
  channelId: string;
};

/** The event of a pressed notification. */
export type NotificationEvent = Pick<LocalNotification, 'id' | 'data'>;
