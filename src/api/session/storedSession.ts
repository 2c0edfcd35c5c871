import { storedRecord } from '@/platform/storage/storedRecord';

type Session = { id?: string };

/**
 * An id that outlives the app's run. If it can't be read it counts as missing; if it can't be written it lasts
 * until the app ends.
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
