import type { ChatLinkKind } from '@/base/config';
import { useAppContext } from '@/base/flags';
import { useI18n } from '@/base/texts/useI18n';
import { contactAgent } from './contactAgent';

export const useContactAgent = (kind: ChatLinkKind) => {
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { i18n } = useI18n();
  return { onPress: () => contactAgent({ isAiChat, prompt: i18n.t('prompts.ask_for_services'), kind }) };
};
