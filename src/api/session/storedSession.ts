import { storedRecord } from '@/platform/storage/storedRecord';

type Session = { id?: string };

/**
 * A record with an id that outlives the app's run. One that can't be read counts as none; one that can't be written is
 * good until the app ends.
 */
export const storedSession = (key: string) => {
  const { read, write, remove } = storedRecord(key, { id: '' });
  return {
    read: async (): Promise<Session> => {
      const { id } = await read();
      return id ? { id } : {};
    },
    write: ({ id = '' }: Session) => write({ id }),
    remove,
  };
};
