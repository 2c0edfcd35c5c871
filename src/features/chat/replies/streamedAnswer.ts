import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';

/** The text that stops an answer while it is being written. It is sent like any other message, but never shown. */
export const STOP_COMMAND = '[STOP]';

/** The address of a streamed answer, whose message is {"streaming_url": "..."}. `undefined` for ordinary text. */
export const streamOf = (text: string): { address: string } | undefined => {
  const answer = parseJson(text);
  if (!isRecord(answer) || !('streaming_url' in answer)) return undefined;
  return { address: typeof answer.streaming_url === 'string' ? answer.streaming_url : '' };
};
