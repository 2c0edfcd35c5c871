/*
 * Bridges Node's HTTP server and web `Request` and `Response` objects. For each request, `takes`
 * chooses between the app's file server, which writes to the Node response itself, and `answer`,
 * whose `Response` is copied to the connection. One abort signal per exchange ties the closing of
 * the connection to the request being answered and to the handling of errors.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { arrayBuffer } from 'node:stream/consumers';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream as NodeReadableStream } from 'node:stream/web';

/** Throw it to end the connection without an answer. */
export class DroppedConnection extends Error {}

/** Serves the app's own files: all requests that no route answers. */
export type AppFileServer = {
  serve: (request: IncomingMessage, response: ServerResponse) => void | Promise<void>;
  upgrade?: (request: IncomingMessage, socket: import('node:stream').Duplex, head: Buffer) => void;
};

const urlOf = (incoming: IncomingMessage) =>
  new URL(`http://${incoming.headers.host ?? 'localhost'}${incoming.url ?? '/'}`);

const toRequest = async (incoming: IncomingMessage, url: URL, signal: AbortSignal) => {
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) {
    // Node gives a repeated `set-cookie` header as an array; `String` joins it with commas.
    if (value !== undefined) headers.set(name, String(value));
  }
  const method = incoming.method ?? 'GET';
  // A web `Request` with GET or HEAD throws if it gets a body. Other bodies are read to the end
  // before the answer starts.
  const body = method === 'GET' || method === 'HEAD' ? undefined : await arrayBuffer(incoming);
  return new Request(url, { method, headers, body, signal });
};

const send = async (answer: Response, response: ServerResponse) => {
  response.writeHead(answer.status, Object.fromEntries(answer.headers));
  if (!answer.body) {
    response.end();
    return;
  }
  // Sends status and headers before the first chunk exists, so that the client of a slow stream
  // sees the answer begin.
  response.flushHeaders();
  await pipeline(Readable.fromWeb(answer.body as NodeReadableStream), response);
};

/**
 * Starts an HTTP server on the loopback address. `answer` gets the requests that `takes` accepts, as web `Request` objects.
 * `front` serves all others.
 */
export const startServer = async (
  port: number,
  front: AppFileServer,
  takes: (method: string, url: URL) => boolean,
  answer: (request: Request, url: URL) => Promise<Response>,
) => {
  const server = createServer(async (incoming, response) => {
    const gone = new AbortController();
    // "close" also follows a normal end, so the signal means that the exchange is over, not that
    // it failed.
    response.on('close', () => gone.abort());
    try {
      const url = urlOf(incoming);
      if (!takes(incoming.method ?? 'GET', url)) {
        await front.serve(incoming, response);
        return;
      }
      await send(await answer(await toRequest(incoming, url, gone.signal), url), response);
    } catch (error) {
      // Nobody is left to answer, and errors that the abort itself caused would only fill the log.
      if (gone.signal.aborted) return;
      if (!(error instanceof DroppedConnection)) console.error(error);
      // Once the headers are out, the status can't change to 500: cutting the connection is the
      // way left to show the failure.
      if (response.headersSent || error instanceof DroppedConnection) response.destroy();
      else response.writeHead(500, { 'content-type': 'text/plain' }).end(String(error));
    }
  });
  server.on('upgrade', (request, socket, head) => {
    if (front.upgrade) front.upgrade(request, socket, head);
    else socket.destroy();
  });
  // A port that is taken rejects the promise, so the caller of `startServer` gets the error.
  await new Promise<void>((listening, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', listening);
  });
  // With port 0 the system picks the port, and only the address tells which.
  const address = server.address();
  return {
    port: typeof address === 'object' && address ? address.port : port,
    close: () => {
      // `close` alone refuses new connections but waits for open ones, such as streams.
      server.close();
      server.closeAllConnections();
    },
  };
};
