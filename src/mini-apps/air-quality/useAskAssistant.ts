import { getChatLink } from '@/base/config';
import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';

/** Takes questions about the air to the assistant; to the messenger, where there is none. */
export const useAskAssistant = () => {
  const { t } = useI18n('aqi');
  const { ai_chat_enabled } = useAppContext();
  return () => {
    const message = t('prompt');
    if (ai_chat_enabled) openRoute('chat', { screen: 'details', params: { message } });
    else openExternalLink(`${getChatLink()}${encodeURIComponent(message)}`);
  };
};
