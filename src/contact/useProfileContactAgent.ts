import { useAuthSession } from '@/api/session/authSession';
import { formatPhoneNational } from '@/api/users/formatPhoneNational';
import { useProfile } from '@/api/users/useProfile';
import { useAppContext } from '@/base/flags';
import { useI18n } from '@/base/texts/useI18n';
import { contactAgent } from './contactAgent';

/** As `useContactAgent`; the assistant also learns which phone number the account has. */
export const useProfileContactAgent = () => {
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { i18n } = useI18n();
  const { data: session, isFetched } = useAuthSession();
  const id = Number(session?.id) || 0;
  const { data: profile } = useProfile({
    params: { id },
    queryOptions: { enabled: isFetched && session?.isAuthorized === true && id !== 0 },
  });
  const { mobile, country_code } = profile?.data.attributes ?? {};
  const phone = formatPhoneNational(mobile, country_code);

  return {
    onPress: () => contactAgent({ isAiChat, prompt: i18n.t('prompts.ask_for_help_profile', { phone }) }),
  };
};
