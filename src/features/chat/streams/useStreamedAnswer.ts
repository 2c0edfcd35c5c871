import { useQuery, useQueryClient } from '@tanstack/react-query';
import { readEvents } from '@/api/client/readEvents';
import { reportError } from '@/platform/errorReports/reportError';
import type { AnswerChunk } from './answerParts';

export type StreamedAnswer = { chunks: readonly AnswerChunk[]; isDone: boolean };

const KEPT = 600_000;

const parse = (data: string): AnswerChunk | undefined => {
  try {
    const chunk: unknown = JSON.parse(data || '{}');
    return typeof chunk === 'object' && chunk !== null ? chunk : undefined;
  } catch (error) {
    return reportError(error, { unless: 'SyntaxError' });
  }
};

/**
 * Reads an answer while it is written. It goes on when its bubble scrolls away, and is shown at most once a frame however
 * fast the words come. A second reading starts from nothing.
 */
export const useStreamedAnswer = (address: string, enabled: boolean) => {
  const cache = useQueryClient();
  const queryKey = ['chat', 'messages', 'stream', address];

  const read = async (): Promise<StreamedAnswer> => {
    const chunks: AnswerChunk[] = [];
    let frame: number | undefined;
    const show = () => {
      frame = undefined;
      cache.setQueryData<StreamedAnswer>(queryKey, { chunks: [...chunks], isDone: false });
    };
    try {
      await readEvents(address, {
        end: '<end>',
        onEvent: ({ name, data }) => {
          const chunk = name === 'text_chunk' ? parse(data) : undefined;
          if (!chunk) return;
          chunks.push(chunk);
          frame ??= requestAnimationFrame(show);
        },
      });
    } finally {
      if (frame !== undefined) cancelAnimationFrame(frame);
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
    retry: false,
    refetchOnMount: ({ state }) => !state.data?.isDone,
  });
};
