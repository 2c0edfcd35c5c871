import type { ChatChannel, ChatClient } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChatConfig } from '../apps/ChatConfig';

/**
 * The phone's own channel with the assistant. Even if the phone has forgotten it, the service returns the same channel for the
 * same two members.
 */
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

/** Opens the given channel, or else the phone's own. A report's channel is never replaced by another. */
export const openChannel = (
  client: ChatClient,
  { config, deviceId, channelUrl }: WantedChannel,
): Promise<ChatChannel> => (channelUrl ? client.getChannel(channelUrl) : joinOwnChannel(client, config, deviceId));
