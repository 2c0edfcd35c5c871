import { useQuery } from '@tanstack/react-query';
import { dropNulls } from '@/api/client/dropNulls';
import { fetchEventStream } from '@/api/client/fetchEventStream';
import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';
import type { AnswerChunk } from './answerParts';

type StreamedAnswer = { chunks: readonly AnswerChunk[]; isDone: boolean };

const CACHE_MS = 600_000;

/** What has come is drawn once in so many milliseconds, however fast it comes. */
const REDRAW_EVERY_MS = 250;

const parseChunk = (data: string): AnswerChunk | undefined => {
  const chunk = parseJson(data || '{}', dropNulls);
  return isRecord(chunk) ? chunk : undefined;
};

/** Reads an answer to its end, and shows now and then what has come. */
const fetchStream = async (address: string, show: (chunks: AnswerChunk[]) => void) => {
  const chunks: AnswerChunk[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tell = () => {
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
        timer ??= setTimeout(tell, REDRAW_EVERY_MS);
      },
    });
  } finally {
    clearTimeout(timer);
    tell();
  }
  return chunks;
};

/**
 * An answer while it is written. Its reading goes on when its bubble scrolls away. One that breaks off, as when somebody
 * looks at another app, is read once more: from nothing, and shown once that has got further than the first.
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
