import { keyValueStore } from '@/platform/storage/keyValueStore';

type Session = { id?: string };

const parse = (text: string | null): Session => {
  const record: { id?: unknown } | null = JSON.parse(text ?? 'null');
  return typeof record?.id === 'string' && record.id ? { id: record.id } : {};
};

/**
 * A record with an id that outlives the app's run. One that can't be read counts as none; one that can't be written is
 * good until the app ends.
 */
export const storedSession = (key: string) => ({
  read: async () => {
    try {
      return parse(await keyValueStore.getItem(key));
    } catch {
      return {};
    }
  },
  write: (session: Session) => keyValueStore.setItem(key, JSON.stringify(session)).catch(() => {}),
  remove: () => keyValueStore.removeItem(key).catch(() => {}),
});
