import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { abortAfter } from './abortAfter';

/** The service sends something at least this often. After a longer silence the connection is dead. */
const MAX_SILENCE_MS = 120_000;

export type ServerEvent = { name: string; data: string };

type Options = {
  onEvent: (event: ServerEvent) => void;
  /** The name of the last event. If the stream stops before this event, it has failed. */
  end: string;
};

/** Also reports events without data, which a browser's `EventSource` skips: the last event often has none. */
const createParser = (onEvent: (event: ServerEvent) => void) => {
  let rest = '';
  let fields: { name: string; value: string }[] = [];

  const valuesOf = (wanted: string) => fields.filter(({ name }) => name === wanted).map(({ value }) => value);
  const takeLine = (line: string) => {
    if (line !== '') {
      const [, name = '', value = ''] = /^([^:]*):? ?(.*)$/s.exec(line) ?? [];
      // A line without a name is a keep-alive.
      if (name) fields.push({ name, value });
      return;
    }
    const event = { name: valuesOf('event').at(-1) || 'message', data: valuesOf('data').join('\n') };
    const isEmpty = fields.length === 0;
    fields = [];
    if (!isEmpty) onEvent(event);
  };

  return (text: string) => {
    const lines = (rest + text).split(/\r?\n/);
    rest = lines.pop() ?? '';
    lines.forEach(takeLine);
  };
};

/**
 * Reads a stream of server-sent events, and resolves at its `end` event. Rejects when the request is refused, when the stream
 * breaks off, and on an "error" event.
 */
export const fetchEventStream = async (address: string, { onEvent, end }: Options): Promise<void> => {
  const failed = (cause?: unknown, status?: number) => new ApiRequestError({ status }, { cause });
  const fail = (cause: unknown) => {
    throw failed(cause);
  };

  // The phone unpacks compressed data in blocks of some kilobytes, so the first words would appear late.
  const headers = { accept: 'text/event-stream', 'accept-encoding': 'identity' };
  const ask = (signal: AbortSignal) => fetch(address, { headers, signal });
  const response = await abortAfter(MAX_SILENCE_MS, ask).catch(fail);
  if (!response.ok || !response.body) throw failed(undefined, response.status);

  const reader = response.body.getReader();
  const decoder = new TextDecoder();
  let hasEnded = false;
  const parse = createParser((event) => {
    if (hasEnded) return;
    hasEnded = event.name === end;
    if (event.name === 'error') throw failed(new Error(event.data));
    if (!hasEnded) onEvent(event);
  });

  try {
    while (!hasEnded) {
      const { done, value } = await abortAfter(MAX_SILENCE_MS, () => reader.read()).catch(fail);
      if (done) throw failed(new Error('The answer broke off'));
      parse(decoder.decode(value, { stream: true }));
    }
  } finally {
    // If the stream has failed, `cancel` fails for the same reason.
    reader.cancel().catch((cause) => reportError(failed(cause)));
  }
};
