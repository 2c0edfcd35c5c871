import type { ChatMessage } from '@/platform/chat/types';

const HELPERS = ['qiscus_support', 'support_agent_user_id_rn'];

/** Whether the message comes from the AI or from a human agent. */
export const isFromSupport = ({ senderId }: Pick<ChatMessage, 'senderId'>, botUserId: string) =>
  senderId !== undefined && (senderId === botUserId || HELPERS.includes(senderId) || senderId.startsWith('ruvo-ai-'));
