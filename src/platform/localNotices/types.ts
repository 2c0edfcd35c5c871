export type LocalNotice = {
  id: string;
  title?: string;
  body: string;
  data: Record<string, unknown>;
  channelId: string;
};

/** What listeners get when a notification is pressed. */
export type NoticeEvent = Pick<LocalNotice, 'id' | 'data'>;
