import type { ChatMessage } from '@/platform/chat/types';
import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';

const BY_ASSISTANT = 'unknown_agent';

/** The assistant's messages carry a mark. Messages without it were written by a human agent. */
export const isHumanAgentMessage = ({ data = '' }: Pick<ChatMessage, 'data'>) => {
  const mark = parseJson(data);
  return !isRecord(mark) || mark.original_qiscus_sender !== BY_ASSISTANT;
};
