import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { abortAfter } from './abortAfter';

/** Whoever writes an answer says something at least this often, in milliseconds. After that the line is dead. */
const MAX_SILENCE_MS = 120_000;

export type ServerEvent = { name: string; data: string };

type Options = {
  onEvent: (event: ServerEvent) => void;
  /** The name of the event after which nothing follows. An answer that stops before it is broken off. */
  end: string;
};

/** Hears events without data, too, which a browser's own reader passes over: the last one often has none. */
const createParser = (onEvent: (event: ServerEvent) => void) => {
  let rest = '';
  let fields: { name: string; value: string }[] = [];

  const valuesOf = (wanted: string) => fields.filter(({ name }) => name === wanted).map(({ value }) => value);
  const takeLine = (line: string) => {
    if (line !== '') {
      const [, name = '', value = ''] = /^([^:]*):? ?(.*)$/s.exec(line) ?? [];
      // A line without a name keeps the connection awake.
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
 * Reads an answer that a service sends piece by piece, as server-sent events, and resolves at its end. Rejects when it
 * is refused or breaks off, and when the service sends an "error".
 */
export const fetchEventStream = async (address: string, { onEvent, end }: Options): Promise<void> => {
  const failed = (cause?: unknown, status?: number) => new ApiRequestError({ alias: 'readEvents', status }, { cause });
  const fail = (cause: unknown) => {
    throw failed(cause);
  };

  // A phone unpacks what is compressed in pieces of some kilobytes, and shows nothing until then.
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
    // What had failed before fails here once more.
    reader.cancel().catch((cause) => reportError(failed(cause)));
  }
};
