import { useOwnPhoneNumber } from '@/api/users/useOwnPhoneNumber';
import { useAppContext } from '@/base/flags';
import { useI18n } from '@/base/texts/useI18n';
import { contactAgent } from './contactAgent';

/** Like `useContactAgent`, but the message to the assistant contains the account's phone number. */
export const useProfileContactAgent = () => {
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { i18n } = useI18n();
  const phone = useOwnPhoneNumber();

  return {
    onPress: () => contactAgent({ isAiChat, prompt: i18n.t('prompts.ask_for_help_profile', { phone }) }),
  };
};
