import type { ChatMessage } from '@/platform/chat/types';

const HELPERS = ['qiscus_support', 'support_agent_user_id_rn'];

/** Whether the assistant's side wrote it, the machine or a person of the team. */
export const isAssistant = ({ sender }: Pick<ChatMessage, 'sender'>, botUserId: string) =>
  sender !== undefined &&
  (sender.userId === botUserId || HELPERS.includes(sender.userId) || sender.userId.startsWith('ruvo-ai-'));
