import { useOwnPhoneNumber } from '@/api/users/useOwnPhoneNumber';
import { useAppContext } from '@/base/flags';
import { useI18n } from '@/base/texts/useI18n';
import { contactAgent } from './contactAgent';

/** As `useContactAgent`; the assistant also learns which phone number the account has. */
export const useProfileContactAgent = () => {
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { i18n } = useI18n();
  const phone = useOwnPhoneNumber();

  return {
    onPress: () => contactAgent({ isAiChat, prompt: i18n.t('prompts.ask_for_help_profile', { phone }) }),
  };
};
