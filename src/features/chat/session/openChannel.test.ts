import { type ChatChannel, type ChatClient, ChatError } from '@/platform/chat/types';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import type { ChatConfig } from '../apps/ChatConfig';
import { openChannel } from './openChannel';

const stored = new Map<string, string>();
jest.mock('@/platform/storage/keyValueStore', () => ({ keyValueStore: { getItem: jest.fn(), setItem: jest.fn() } }));

const config = { storageKey: 'key', channelNamePrefix: 'skin', botUserId: 'bot' } as ChatConfig;

/** A fake service that has the given channels, and creates others. */
const startClient = (known: string[]) => {
  const calls: string[] = [];
  const client = {
    getChannel: async (url: string) => {
      calls.push(`get ${url}`);
      if (!known.includes(url)) throw new ChatError(400201, 'gone');
      return { url } as ChatChannel;
    },
    createDistinctChannel: async ({ name, invitedUserIds }) => {
      calls.push(`join ${name} ${invitedUserIds}`);
      return { url: 'made' } as ChatChannel;
    },
  } as Partial<ChatClient> as ChatClient;
  return { client, calls };
};

beforeEach(() => {
  stored.clear();
  jest.mocked(keyValueStore.getItem).mockImplementation(async (key) => stored.get(key) ?? null);
  jest.mocked(keyValueStore.setItem).mockImplementation(async (key, value) => {
    stored.set(key, value);
  });
});

test.each<[what: string, remembered: string | undefined, known: string[], calls: string[]]>([
  ['joins its channel the first time', undefined, [], ['join skin_phone phone,bot']],
  ['opens the stored channel', 'old', ['old'], ['get old']],
  ['joins again if the stored channel is gone', 'old', [], ['get old', 'join skin_phone phone,bot']],
])('the phone %s', async (_, remembered, known, calls) => {
  if (remembered) stored.set('key_not_logged', remembered);
  const service = startClient(known);
  const { url } = await openChannel(service.client, { config, deviceId: 'phone' });
  expect(service.calls).toEqual(calls);
  expect(stored.get('key_not_logged')).toBe(url);
});

test('doesn’t replace a given channel that can’t be opened', async () => {
  const { client, calls } = startClient([]);
  await expect(openChannel(client, { config, deviceId: 'phone', channelUrl: 'room' })).rejects.toThrow('gone');
  expect(calls).toEqual(['get room']);
});
