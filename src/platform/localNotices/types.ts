export type LocalNotice = {
  id: string;
  title?: string;
  body: string;
  data: Record<string, unknown>;
  /** Of the channel that it belongs to. */
  channelId: string;
};

/** What is told of a notice when it is pressed. */
export type NoticeEvent = Pick<LocalNotice, 'id' | 'data'>;
