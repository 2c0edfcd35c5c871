import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';

/** What stops an answer that is being written; it is a message like any other and never shown. */
export const STOP_COMMAND = '[STOP]';

/** The assistant answers with the address of its answer: {"streaming_url": "..."}. Nothing for an ordinary text. */
export const streamOf = (text: string): { address: string } | undefined => {
  const answer = parseJson(text);
  if (!isRecord(answer) || !('streaming_url' in answer)) return undefined;
  return { address: typeof answer.streaming_url === 'string' ? answer.streaming_url : '' };
};
