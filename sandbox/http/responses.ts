export type ServerSentEvent = { event?: string; data: unknown };

const serverSent = async function* (events: AsyncIterable<ServerSentEvent>) {
  for await (const { event, data } of events) {
    const text = typeof data === 'string' ? data : JSON.stringify(data);
    const lines = text.split('\n').map((line) => `data: ${line}\n`);
    yield `${event ? `event: ${event}\n` : ''}${lines.join('')}\n`;
  }
};

/** Sends the events of a generator. It ends when the client disconnects. */
export const eventStream = (events: AsyncIterable<ServerSentEvent>) => {
  const encoder = new TextEncoder();
  const texts = serverSent(events);
  const body = new ReadableStream<Uint8Array>({
    pull: async (controller) => {
      const { done, value } = await texts.next();
      if (done) controller.close();
      else controller.enqueue(encoder.encode(value));
    },
    cancel: async () => {
      await texts.return();
    },
  });
  return new Response(body, { headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' } });
};

/** The answers of the controls below /sandbox/. `notFound` also serves for missing files. */
export const ok = (facts: object = {}) => Response.json({ status: 'ok', ...facts });
export const notFound = (what: string) =>
  Response.json({ status: 'error', description: `No such ${what}` }, { status: 404 });

export const html = (text: string, status = 200) =>
  new Response(text, { status, headers: { 'content-type': 'text/html; charset=utf-8' } });

/** A file whose content never changes. */
export const file = (content: Uint8Array<ArrayBuffer> | string, contentType: string) =>
  new Response(content, { headers: { 'content-type': contentType, 'cache-control': 'public, max-age=86400' } });
