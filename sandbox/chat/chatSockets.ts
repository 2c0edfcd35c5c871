import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { ChatServiceEvent } from '@/platform/chat/browser/ChatServiceEvent';

/** The chat's events use a web socket, as browsers allow only a few HTTP connections to one server. */
const sockets = new WebSocketServer({ noServer: true });
const connected = new Map<WebSocket, { app: string; userId: string }>();

const PATH = /^\/chat-service\/([^/]+)\/events$/;

/** Accepts connections for the chat's events. Returns `false` for any other. */
export const acceptChatSocket = (request: IncomingMessage, socket: Duplex, head: Buffer) => {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://sandbox');
  const [, app] = PATH.exec(pathname) ?? [];
  const userId = searchParams.get('user');
  if (!app || !userId) return false;
  sockets.handleUpgrade(request, socket, head, (open) => {
    connected.set(open, { app: decodeURIComponent(app), userId });
    open.on('close', () => connected.delete(open));
    open.on('error', () => open.terminate());
  });
  return true;
};

export const sendToUsers = (app: string, userIds: string[], event: ChatServiceEvent) => {
  for (const [socket, person] of connected) {
    if (person.app === app && userIds.includes(person.userId)) socket.send(JSON.stringify(event));
  }
};

/** Simulates a lost connection: the app has to reconnect by itself. */
export const dropChatSockets = () => {
  for (const socket of connected.keys()) socket.terminate();
};
