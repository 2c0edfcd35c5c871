import { useQuery, useQueryClient } from '@tanstack/react-query';
import { dropNulls } from '@/api/client/dropNulls';
import { readEvents } from '@/api/client/readEvents';
import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';
import type { AnswerChunk } from './answerParts';

type StreamedAnswer = { chunks: readonly AnswerChunk[]; isDone: boolean };

const KEPT = 600_000;

/** What has come is drawn once in so many milliseconds, however fast it comes. */
const ANSWER_PAUSE = 250;

const parse = (data: string): AnswerChunk | undefined => {
  const chunk = parseJson(data || '{}', dropNulls);
  return isRecord(chunk) ? chunk : undefined;
};

/**
 * Reads an answer while it is written. It goes on when its bubble scrolls away. One that breaks off, as when somebody looks
 * at another app, is read once more: from nothing, and shown once that has got further than the first.
 */
export const useStreamedAnswer = (address: string, enabled: boolean) => {
  const cache = useQueryClient();
  const queryKey = ['chat', 'messages', 'stream', address];

  const read = async (): Promise<StreamedAnswer> => {
    const chunks: AnswerChunk[] = [];
    let timer: ReturnType<typeof setTimeout> | undefined;
    const show = () => {
      timer = undefined;
      cache.setQueryData<StreamedAnswer>(queryKey, (known) =>
        known && known.chunks.length >= chunks.length ? known : { chunks: [...chunks], isDone: false },
      );
    };
    try {
      await readEvents(address, {
        end: '<end>',
        onEvent: ({ name, data }) => {
          const chunk = name === 'text_chunk' ? parse(data) : undefined;
          if (!chunk) return;
          chunks.push(chunk);
          timer ??= setTimeout(show, ANSWER_PAUSE);
        },
      });
    } finally {
      clearTimeout(timer);
      show();
    }
    return { chunks, isDone: true };
  };

  return useQuery({
    queryKey,
    queryFn: read,
    enabled: enabled && address !== '',
    staleTime: ({ state }) => (state.data?.isDone ? KEPT : 0),
    gcTime: KEPT,
    refetchOnMount: ({ state }) => !state.data?.isDone,
  });
};
