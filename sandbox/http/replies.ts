/** Streams what a generator yields, piece by piece; the generator ends when the reader goes away. */
const streamed = (pieces: AsyncIterable<string | Uint8Array>, contentType: string) => {
  const encoder = new TextEncoder();
  const iterator = pieces[Symbol.asyncIterator]();
  const body = new ReadableStream<Uint8Array>({
    pull: async (controller) => {
      const { done, value } = await iterator.next();
      if (done) controller.close();
      else controller.enqueue(typeof value === 'string' ? encoder.encode(value) : value);
    },
    cancel: async () => {
      await iterator.return?.();
    },
  });
  return new Response(body, { headers: { 'content-type': contentType, 'cache-control': 'no-store' } });
};

export type ServerSentEvent = { event?: string; data: unknown };

const serverSent = async function* (events: AsyncIterable<ServerSentEvent>) {
  for await (const { event, data } of events) {
    const text = typeof data === 'string' ? data : JSON.stringify(data);
    const lines = text.split('\n').map((line) => `data: ${line}\n`);
    yield `${event ? `event: ${event}\n` : ''}${lines.join('')}\n`;
  }
};

export const eventStream = (events: AsyncIterable<ServerSentEvent>) =>
  streamed(serverSent(events), 'text/event-stream');

export const html = (text: string, status = 200) =>
  new Response(text, { status, headers: { 'content-type': 'text/html; charset=utf-8' } });

/** A file that never changes under its address. */
export const file = (content: Uint8Array<ArrayBuffer> | string, contentType: string) =>
  new Response(content, { headers: { 'content-type': contentType, 'cache-control': 'public, max-age=86400' } });
