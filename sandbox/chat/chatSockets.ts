import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { ChatServiceEvent } from '@/platform/chat/browser/ChatServiceEvent';

/** A browser allows few connections to one server: events of the chat service come over a web socket. */
const sockets = new WebSocketServer({ noServer: true });
const connected = new Map<WebSocket, { app: string; userId: string }>();

const PATH = /^\/chat-service\/([^/]+)\/events$/;

/** Takes a connection that asks for the chat's events; false for any other. */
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

/** As when the line breaks: the app has to come back by itself. */
export const dropChatSockets = () => {
  for (const socket of connected.keys()) socket.terminate();
};
