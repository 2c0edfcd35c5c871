import { randomUUID } from 'node:crypto';
import { STOP_COMMAND } from '@/features/chat/replies/streamedAnswer';
import type { ChatMessage } from '@/platform/chat/types';
import type { World } from '../world/world';
import { answerText, answerToFile } from './answerText';
import { addMessage, changeMessage } from './chatService';
import type { BotMode, StoredChannel } from './chatState';

/** Marks a message as the assistant's. Without it, the app takes it for one of the support team. */
const BY_ASSISTANT = JSON.stringify({ original_qiscus_sender: 'unknown_agent' });

/** The report chat and the main assistant stream their answers. The specialists send them as a whole. */
const modeOf = (world: World, app: string): BotMode => {
  const { mode } = world.chat;
  if (mode !== 'auto') return mode;
  return app === 'ruvo' || app === 'ehr' ? 'streamed' : 'plain';
};

const stopStreams = (world: World, channel: StoredChannel) => {
  for (const { text } of channel.messages) {
    const [, id = ''] = /"streaming_url":"[^"]*\/chat-answers\/([^"]+)"/.exec(text) ?? [];
    const stream = world.chat.streams.get(id);
    if (stream) stream.stoppedAt ??= Date.now();
  }
};

/** The assistant's answer to a user's message. */
export const answerMessage = (
  world: World,
  app: string,
  channel: StoredChannel,
  message: ChatMessage,
  origin: string,
) => {
  if (message.text === STOP_COMMAND) return stopStreams(world, channel);
  const mode = modeOf(world, app);
  const bot = channel.userIds.find((id) => id !== message.senderId) ?? 'support_agent_user_id_rn';
  const isTheirs = ({ senderId }: ChatMessage) => senderId === message.senderId;
  const written = channel.messages.filter(isTheirs).map((one) => one.text);
  const text = message.file
    ? answerToFile(world, message.file, written.join(' ').trim())
    : answerText(world, message.text, origin);

  const say = () => {
    // The sandbox was reset in the meantime.
    if (!world.chat.channels.get(app)?.includes(channel)) return;
    if (mode === 'streamed' || mode === 'broken') {
      const id = randomUUID();
      const question = message.file?.name ?? message.text;
      world.chat.streams.set(id, { question, text, startedAt: Date.now(), isBroken: mode === 'broken' });
      const reference = JSON.stringify({ streaming_url: `${origin}/chat-answers/${id}` });
      addMessage(world, app, channel, bot, { text: reference, data: BY_ASSISTANT });
      return;
    }
    if (mode === 'admin') addMessage(world, app, channel, bot, { text, kind: 'admin' });
    else addMessage(world, app, channel, bot, { text, data: mode === 'agent' ? '' : BY_ASSISTANT });
  };
  if (mode !== 'silent') setTimeout(say, world.chat.delay);
};

/** Lets a test send a message from the assistant's side, or change the last one. */
export const sayAsAssistant = (
  world: World,
  app: string,
  channel: StoredChannel,
  { text, isAgent, isUpdate }: { text: string; isAgent?: boolean; isUpdate?: boolean },
) => {
  const bot = channel.userIds.find((id) => !/^[0-9a-f-]{36}$/.test(id)) ?? 'support_agent_user_id_rn';
  const data = isAgent ? '' : BY_ASSISTANT;
  const last = channel.messages.findLast(({ senderId }) => senderId === bot);
  return isUpdate && last
    ? changeMessage(world, app, last.id, { text, data })
    : addMessage(world, app, channel, bot, { text, data });
};
