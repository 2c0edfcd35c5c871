import type { ChatChannel, ChatClient } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChatConfig } from '../apps/ChatConfig';

/** The phone's own channel with the assistant. The service gives the same two members the same channel, also if the phone forgot it. */
const joinOwnChannel = async (client: ChatClient, config: ChatConfig, deviceId: string) => {
  const own = storedRecord(`${config.storageKey}_not_logged`, '');
  const known = await own.read();
  const channel = known && (await client.getChannel(known).catch(reportError));
  if (channel) return channel;
  const joined = await client.createDistinctChannel({
    name: `${config.channelNamePrefix}_${deviceId}`,
    invitedUserIds: [deviceId, config.botUserId],
  });
  await own.write(joined.url);
  return joined;
};

export type WantedChannel = { config: ChatConfig; deviceId: string; channelUrl?: string };

/** The channel that is named, or else the phone's own. A report is for its own room: another never stands in for it. */
export const openChannel = (
  client: ChatClient,
  { config, deviceId, channelUrl }: WantedChannel,
): Promise<ChatChannel> => (channelUrl ? client.getChannel(channelUrl) : joinOwnChannel(client, config, deviceId));
