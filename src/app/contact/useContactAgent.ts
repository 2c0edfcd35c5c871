import type { ChatLinkKind } from '@/app/config';
import { useAppContext } from '@/app/flags';
import { useI18n } from '@/app/texts/useI18n';
import { contactAgent } from './contactAgent';

export const useContactAgent = ({ linkKey }: { linkKey?: ChatLinkKind } = {}) => {
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { i18n } = useI18n();
  return {
    onPress: () => contactAgent({ isAiChat, prompt: i18n.t('prompts.ask_for_services'), kind: linkKey }),
  };
};
