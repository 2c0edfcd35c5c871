import { ReadableStream } from 'node:stream/web';
import { fetchEventStream, type ServerEvent } from './fetchEventStream';

/** Answers with a text in pieces of `size` bytes. Then the stream ends, breaks off or stays open. */
const serve = (text: string, size: number, then: 'close' | 'break' | 'wait' = 'close') => {
  const bytes = new TextEncoder().encode(text);
  const cancel = jest.fn();
  let at = 0;
  const body = new ReadableStream({
    pull: (controller) => {
      if (at < bytes.length) {
        controller.enqueue(bytes.slice(at, at + size));
        at += size;
      } else if (then === 'close') controller.close();
      else if (then === 'break') controller.error(new Error('The line is gone'));
      else return new Promise(() => {});
    },
    cancel,
  });
  globalThis.fetch = async () => ({ ok: true, status: 200, body }) as unknown as Response;
  return cancel;
};

const read = async () => {
  const events: ServerEvent[] = [];
  const outcome = await fetchEventStream('https://chat.test/answer', {
    end: '<end>',
    onEvent: (event) => events.push(event),
  }).then(
    () => 'ended',
    (error: Error) => error.name,
  );
  return { outcome, events };
};

const ANSWER =
  'event: text_chunk\ndata: {"text":"ขูดหินปูน 😀"}\n\n: awake\n\nevent: text_chunk\n\ndata: a\u2028A\ndata: b\n\n';
const EVENTS = [
  { name: 'text_chunk', data: '{"text":"ขูดหินปูน 😀"}' },
  { name: 'text_chunk', data: '' },
  { name: 'message', data: 'a\u2028A\nb' },
];

test.each([1, 2, 7, 1000])('parses a stream that arrives in chunks of %d bytes', async (size) => {
  const cancel = serve(`${ANSWER}event: <end>\n\nevent: late\n\n`, size, 'wait');
  expect(await read()).toEqual({ outcome: 'ended', events: EVENTS });
  expect(cancel).toHaveBeenCalled();
  serve(`${ANSWER}event: <end>\n\n`.replaceAll('\n', '\r\n'), size);
  expect(await read()).toEqual({ outcome: 'ended', events: EVENTS });
});

test('rejects if the stream breaks off, sends an error event or is refused', async () => {
  serve(ANSWER, 10, 'close');
  expect(await read()).toEqual({ outcome: 'ApiRequestError', events: EVENTS });
  serve(ANSWER, 10, 'break');
  expect(await read()).toEqual({ outcome: 'ApiRequestError', events: EVENTS });
  serve(`${ANSWER}event: error\ndata: too busy\n\n`, 10, 'wait');
  expect(await read()).toEqual({ outcome: 'ApiRequestError', events: EVENTS });
  globalThis.fetch = async () => new Response('', { status: 503 });
  expect(await read()).toEqual({ outcome: 'ApiRequestError', events: [] });
});

test('rejects after two minutes without data', async () => {
  jest.useFakeTimers();
  serve(ANSWER, 1000, 'wait');
  const reading = read();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(await reading).toEqual({ outcome: 'ApiRequestError', events: EVENTS });
});
