/*
 * Keeps each application's channels and messages in `world.chat` and passes changes on to the
 * members' sockets. Everything starts from the list that `channelsOf` returns, and order matters
 * in it: new channels and messages go to the end, where other code looks for the newest. A channel
 * is changed in place, whereas a changed message is replaced by a new object. Adding or removing a
 * channel sends no event.
 */
import { randomUUID } from 'node:crypto';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';
import type { World } from '../world/world';
import { sendToUsers } from './chatSockets';
import type { StoredChannel } from './chatState';

/** The chat service's channels and messages. Their members are informed of changes. */

export const channelsOf = ({ chat }: World, app: string) => {
  const known = chat.channels.get(app) ?? [];
  // Stores the list even when it is new and empty, as otherwise the `push` in `addChannel` would
  // be lost.
  chat.channels.set(app, known);
  return known;
};

export const findChannel = (world: World, app: string, url: string) =>
  channelsOf(world, app).find((channel) => channel.url === url);

/** The channel as the given member sees it. */
export const channelFor = (userId: string, channel: StoredChannel): ChatChannel => ({
  url: channel.url,
  isFrozen: channel.isFrozen,
  isOperator: false,
  isMuted: channel.mutedUserIds.includes(userId),
  hasAiBot: true,
});

/** Returns the channel with exactly these members, or creates it. */
export const openDistinctChannel = (world: World, app: string, name: string, userIds: string[]) => {
  const members = [...new Set(userIds)].sort();
  // Stored members are compared as they stand, so a channel is only found if its `userIds` are
  // sorted and free of duplicates. Here `['b', 'a', 'b']` becomes `a,b`.
  const known = channelsOf(world, app).find((channel) => channel.userIds.join() === members.join());
  return known ?? addChannel(world, app, name, members);
};

export const addChannel = (world: World, app: string, name: string, userIds: string[]) => {
  const channel: StoredChannel = {
    url: `channel_${randomUUID()}`,
    name,
    createdAt: world.clock.now().getTime(),
    isFrozen: false,
    userIds,
    mutedUserIds: [],
    messages: [],
  };
  channelsOf(world, app).push(channel);
  return channel;
};

type Draft = Pick<ChatMessage, 'text'> & Partial<Pick<ChatMessage, 'kind' | 'data' | 'file' | 'requestId'>>;

/** The sender gets the response, but no event. A message that is sent again with the same `requestId` is only stored once. */
export const addMessage = (
  world: World,
  app: string,
  channel: StoredChannel,
  userId: string,
  draft: Draft,
): ChatMessage => {
  // Without a `requestId` nothing is compared and the message is always stored. A repeat returns
  // before the event is sent, so the others hear of it once.
  const sent = draft.requestId && channel.messages.find(({ requestId }) => requestId === draft.requestId);
  if (sent) return sent;
  // The draft is spread last, so its fields win over the defaults. `createdAt` is always later
  // than the previous message's, even if the clock stands still or was moved back: at 5000 after a
  // message of 5000, it becomes 5001. Loading older messages by time depends on that.
  const message: ChatMessage = {
    id: ++world.chat.nextId,
    requestId: '',
    channelUrl: channel.url,
    kind: 'user',
    data: '',
    createdAt: Math.max(world.clock.now().getTime(), (channel.messages.at(-1)?.createdAt ?? 0) + 1),
    status: 'succeeded',
    senderId: draft.kind === 'admin' ? undefined : userId,
    file: undefined,
    voiceDuration: undefined,
    ...draft,
  };
  channel.messages.push(message);
  const others = channel.userIds.filter((id) => id !== userId);
  // The copy for the others leaves out the `requestId`, but the stored message keeps it to
  // recognise a repeat.
  sendToUsers(app, others, { name: 'received', message: { ...message, requestId: '' } });
  return message;
};

const findMessage = (world: World, app: string, id: number) => {
  for (const channel of channelsOf(world, app)) {
    // The index is -1 in a channel without this message. Reading that position gives `undefined`,
    // and the search goes on.
    const index = channel.messages.findIndex((message) => message.id === id);
    const message = channel.messages[index];
    if (message) return { channel, index, message };
  }
  return undefined;
};

export const changeMessage = (world: World, app: string, id: number, change: Partial<ChatMessage>) => {
  const found = findMessage(world, app, id);
  if (!found) return undefined;
  const message = { ...found.message, ...change };
  found.channel.messages[found.index] = message;
  // Unlike a new message, a change is also sent to the member who wrote it.
  sendToUsers(app, found.channel.userIds, { name: 'updated', message });
  return message;
};

export const removeMessage = (world: World, app: string, id: number) => {
  const found = findMessage(world, app, id);
  if (!found) return false;
  found.channel.messages.splice(found.index, 1);
  sendToUsers(app, found.channel.userIds, { name: 'deleted', channelUrl: found.channel.url, messageId: id });
  return true;
};

export const removeChannel = (world: World, app: string, url: string) => {
  // Builds a new list instead of changing the old one, so a list fetched earlier still holds the
  // channel. An answer still waiting on its timer no longer finds its channel and isn't sent.
  const others = channelsOf(world, app).filter((channel) => channel.url !== url);
  world.chat.channels.set(app, others);
};

export const changeChannel = (channel: StoredChannel, app: string, change: Partial<StoredChannel>) => {
  // Whole fields are replaced: a new `mutedUserIds` takes the place of the old list and isn't
  // added to it.
  Object.assign(channel, change);
  for (const userId of channel.userIds) {
    // Sent one by one because `isMuted` differs between members.
    sendToUsers(app, [userId], { name: 'channelChanged', channel: channelFor(userId, channel) });
  }
};
