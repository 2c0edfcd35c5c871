import { useQuery } from '@tanstack/react-query';
import { dropNulls } from '@/api/client/dropNulls';
import { fetchEventStream } from '@/api/client/fetchEventStream';
import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';
import type { AnswerChunk } from './answerParts';

type StreamedAnswer = { chunks: readonly AnswerChunk[]; isDone: boolean };

const CACHE_MS = 600_000;

/** New words are drawn at most this often, however fast they arrive. */
const REDRAW_EVERY_MS = 250;

const parseChunk = (data: string): AnswerChunk | undefined => {
  const chunk = parseJson(data || '{}', dropNulls);
  return isRecord(chunk) ? chunk : undefined;
};

/** Reads an answer to its end. While it arrives, `show` regularly gets all chunks so far. */
const fetchStream = async (address: string, show: (chunks: AnswerChunk[]) => void) => {
  const chunks: AnswerChunk[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  const flush = () => {
    timer = undefined;
    show([...chunks]);
  };
  try {
    await fetchEventStream(address, {
      end: '<end>',
      onEvent: ({ name, data }) => {
        const chunk = name === 'text_chunk' ? parseChunk(data) : undefined;
        if (!chunk) return;
        chunks.push(chunk);
        timer ??= setTimeout(flush, REDRAW_EVERY_MS);
      },
    });
  } finally {
    clearTimeout(timer);
    flush();
  }
  return chunks;
};

/**
 * A streamed answer. Reading continues while its bubble is scrolled out of view. If the stream breaks off, as when the user opens
 * another app, it is read once more from the start, and shown when it has got further than the first time.
 */
export const useStreamedAnswer = (address: string, enabled: boolean) =>
  useQuery({
    queryKey: ['chat', 'messages', 'stream', address],
    queryFn: async ({ client, queryKey }): Promise<StreamedAnswer> => {
      const show = (chunks: AnswerChunk[]) =>
        client.setQueryData<StreamedAnswer>(queryKey, (known) =>
          known && known.chunks.length >= chunks.length ? known : { chunks, isDone: false },
        );
      return { chunks: await fetchStream(address, show), isDone: true };
    },
    enabled: enabled && address !== '',
    staleTime: ({ state }) => (state.data?.isDone ? CACHE_MS : 0),
    gcTime: CACHE_MS,
    refetchOnMount: ({ state }) => !state.data?.isDone,
  });
