export type LocalNotice = {
  id: string;
  title?: string;
  body: string;
  data: Record<string, unknown>;
  channelId: string;
};

/** The event of a pressed notification. */
export type NoticeEvent = Pick<LocalNotice, 'id' | 'data'>;
