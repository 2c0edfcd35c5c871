/*
 * Serves the chat's HTTP endpoints from the state in `world.chat`, with a second group of routes
 * by which tests steer it. A posted message is stored by `receive` and then handed to
 * `answerMessage`, which replies later on its own. A streamed reply is stored only as a reference
 * to `/chat-answers/:id`, and it is `speak` that turns the stored answer into timed events when
 * that address is read. Members learn of changes through their web sockets, so the responses here
 * only serve the caller.
 */
import { type ChatFile, MAX_FILE_BYTES } from '@/platform/chat/types';
import { serveStoredFile, storeFile } from '../functions/storedFiles';
import { formOf } from '../http/form';
import { Refusal } from '../http/Refusal';
import { eventStream, notFound, ok, type ServerSentEvent } from '../http/responses';
import { route } from '../http/router';
import { DroppedConnection } from '../http/server';
import type { World } from '../world/world';
import { thoughts } from './answerText';
import { answerMessage, sayAsAssistant } from './assistant';
import {
  addMessage,
  changeChannel,
  changeMessage,
  channelFor,
  channelsOf,
  findChannel,
  openDistinctChannel,
  removeMessage,
} from './chatService';
import { dropChatSockets } from './chatSockets';
import type { AnswerStream, StoredChannel } from './chatState';

/** The chat service, with the API that the browser build uses. */

const refuse = (status: number, code: number, message: string) => new Refusal(status, { code, message });

/**
 * Refuses anything falsy, so it suits both lookups that return `undefined` and `removeMessage`,
 * which returns `false`.
 */
const existing = <Found>(found: Found | undefined, what: string): Found => {
  if (!found) throw refuse(404, 400201, `There is no such ${what}`);
  return found;
};

const wait = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/**
 * The caller is named in the query, just as in the address of the events' web socket.
 */
const userOf = (url: URL) => url.searchParams.get('user') ?? '';

/** Splits a text into pieces of up to three words, and keeps the spaces. */
const piecesOf = (text: string) => text.match(/(?:\S+\s*){1,3}|\s+/g) ?? [];

/** Streams an answer. What has been written so far comes at once. */
const speak = async function* (stream: AnswerStream, pace: number): AsyncGenerator<ServerSentEvent> {
  // `stoppedAt` is deliberately not taken out here: a stop command can set it while this generator
  // is running, so it has to be read from `stream` each time.
  const { question, text, startedAt, isBroken } = stream;
  const chunks = [
    ...thoughts(question).map((thought) => ({ type: 'thinking', text: thought })),
    ...piecesOf(text).map((piece) => ({ type: 'message', text: piece })),
  ];
  for (const [index, chunk] of chunks.entries()) {
    // Counted from the start of the answer, not from the start of this reading. With a pace of 90,
    // piece 6 is due 540 ms after `startedAt`: someone who connects after 500 ms gets pieces 0 to
    // 5 without a pause and waits 40 ms for the next.
    const dueAt = startedAt + index * pace;
    // Compares due times, so a later reading is cut as well. For a stop 300 ms after the start and
    // a pace of 90, piece 3 (270 ms) still passes and piece 4 (360 ms) ends the loop. The check
    // comes before the wait, so a piece that is already being waited for is still sent.
    if (stream.stoppedAt && dueAt > stream.stoppedAt) break;
    // Of ten chunks, 0 to 5 are sent and the connection drops at 6. An answer of one or two chunks
    // never gets past its half and ends normally.
    if (isBroken && index > chunks.length / 2) throw new DroppedConnection();
    // For overdue pieces the difference is negative, which Node's timer treats as 1 ms.
    await wait(dueAt - Date.now());
    yield { event: 'text_chunk', data: chunk };
  }
  // Also sent after a stop, as `break` only leaves the loop. A dropped connection ends without it.
  yield { event: '<end>', data: '' };
};

/**
 * Stores a text or a file as the caller's message. If its `requestId` is already known in the
 * channel, the result is the message stored earlier.
 */
const receive = async (world: World, app: string, channel: StoredChannel, request: Request, url: URL) => {
  const userId = userOf(url);
  if (channel.isFrozen || channel.mutedUserIds.includes(userId)) throw refuse(403, 900100, 'Nobody may write here');

  if (!request.headers.get('content-type')?.startsWith('multipart/')) {
    const { text, requestId }: { text: string; requestId: string } = await request.json();
    return addMessage(world, app, channel, userId, { text, requestId });
  }
  const { file, requestId } = await formOf(request);
  if (!(file instanceof File)) throw refuse(400, 400100, 'There is no file');
  // A file of exactly the maximum size is still accepted.
  if (file.size > MAX_FILE_BYTES) throw refuse(413, 800260, 'The maximum size per file is 25 MB.');
  const plainUrl = `${url.origin}/chat-files/${storeFile(world, file)}`;
  // Only `url` can be opened, as `/chat-files/:name` answers 403 without the key. The key is
  // copied in here, so a later change of `fileKey` makes this address useless.
  const kept: ChatFile = {
    url: `${plainUrl}?auth=${world.chat.fileKey}`,
    plainUrl,
    name: file.name,
    type: file.type,
    size: file.size,
    thumbnails: [],
  };
  const draft = { text: '', kind: 'file', file: kept, requestId: String(requestId) } as const;
  return addMessage(world, app, channel, userId, draft);
};

export const chatRoutes = [
  route('POST', '/chat-service/:app/users', async ({ request }) => {
    const { userId }: { userId: string } = await request.json();
    return Response.json({ userId });
  }),
  route('PUT', '/chat-service/:app/push-tokens/:token', () => Response.json({})),

  route('POST', '/chat-service/:app/channels', async ({ world, params, request, url }) => {
    const { name, userIds }: { name: string; userIds: string[] } = await request.json();
    return Response.json(channelFor(userOf(url), openDistinctChannel(world, params.app, name, userIds)));
  }),
  route('GET', '/chat-service/:app/channels/:url', ({ world, params, url }) => {
    const channel = existing(findChannel(world, params.app, params.url), 'channel');
    return Response.json(channelFor(userOf(url), channel));
  }),
  route('PUT', '/chat-service/:app/channels/:url/typing', () => Response.json({})),

  route('GET', '/chat-service/:app/channels/:url/messages', ({ world, params, url }) => {
    const { messages } = existing(findChannel(world, params.app, params.url), 'channel');
    const before = Number(url.searchParams.get('before'));
    const limit = Number(url.searchParams.get('limit'));
    // `before` is exclusive and the page stays oldest first. Of messages created at 100, 200 and
    // 300, `before=300` with `limit=1` gives the one of 200. This relies on `addMessage` never
    // giving two messages of a channel the same time.
    return Response.json(messages.filter(({ createdAt }) => createdAt < before).slice(-limit));
  }),
  route('POST', '/chat-service/:app/channels/:url/messages', async ({ world, params, request, url }) => {
    const channel = existing(findChannel(world, params.app, params.url), 'channel');
    // Has to be read before `receive` adds to the list. If the last id is 1004, a new message gets
    // a higher one and is answered, while a repeat of 1004 comes back with its old id and is not.
    const known = channel.messages.at(-1)?.id ?? 0;
    const message = await receive(world, params.app, channel, request, url);
    // A message that is sent again after a lost response has already been answered.
    if (message.id > known) answerMessage(world, params.app, channel, message, url.origin);
    // Doesn't wait for the answer: `answerMessage` only sets a timer.
    return Response.json(message);
  }),
  route('PATCH', '/chat-service/:app/messages/:id', async ({ world, params, request }) => {
    const { text }: { text: string } = await request.json();
    return Response.json(existing(changeMessage(world, params.app, Number(params.id), { text }), 'message'));
  }),
  route('DELETE', '/chat-service/:app/messages/:id', ({ world, params }) => {
    existing(removeMessage(world, params.app, Number(params.id)), 'message');
    return Response.json({});
  }),

  route('GET', '/chat-files/:name', ({ world, params, url }) =>
    url.searchParams.get('auth') === world.chat.fileKey
      ? serveStoredFile(world, params.name)
      : new Response('Only with its key', { status: 403 }),
  ),
  route('GET', '/chat-answers/:id', ({ world, params }) => {
    const stream = world.chat.streams.get(params.id);
    if (!stream) return notFound('answer');
    // The response has no content type.
    return new Response(eventStream(speak(stream, world.chat.pace)).body);
  }),
];

/** Lets tests control the conversations. */
export const chatControlRoutes = [
  route('GET', '/sandbox/chat', ({ world }) => Response.json(Object.fromEntries(world.chat.channels))),
  route('PATCH', '/sandbox/chat', async ({ world, request }) => {
    // A new `mode` or `delay` counts for messages sent from now on, and a new `pace` for streams
    // opened from now on. Answers already waiting on their timer keep the old values.
    Object.assign(world.chat, await request.json());
    return ok();
  }),
  route('DELETE', '/sandbox/chat/connections', () => {
    dropChatSockets();
    return ok();
  }),
  /** Sends a message from the assistant's side, in the newest channel of an application. */
  route('POST', '/sandbox/chat/:app/messages', async ({ world, params, request }) => {
    // `addChannel` appends, so the last channel is the newest.
    const channel = existing(channelsOf(world, params.app).at(-1), 'channel');
    return Response.json(sayAsAssistant(world, params.app, channel, await request.json()));
  }),
  route('PATCH', '/sandbox/chat/:app/channel', async ({ world, params, request }) => {
    const channel = existing(channelsOf(world, params.app).at(-1), 'channel');
    changeChannel(channel, params.app, await request.json());
    return ok();
  }),
];
