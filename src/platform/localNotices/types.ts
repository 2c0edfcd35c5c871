export type LocalNotice = {
  id: string;
  title?: string;
  body: string;
  data: Record<string, unknown>;
  /** Of the channel that it belongs to. */
  channelId: string;
};

export type NoticeListener = (notice: Pick<LocalNotice, 'id' | 'data'>) => void;
