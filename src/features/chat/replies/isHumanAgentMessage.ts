import type { ChatMessage } from '@/platform/chat/types';

const BY_ASSISTANT = 'unknown_agent';

/** The assistant marks what it writes; whatever lacks the mark was written by a person of the team. */
export const isHumanAgentMessage = ({ data }: Pick<ChatMessage, 'data'>) => {
  if (!data) return true;
  try {
    return JSON.parse(data)?.original_qiscus_sender !== BY_ASSISTANT;
  } catch (error) {
    if (error instanceof SyntaxError) return true;
    throw error;
  }
};
