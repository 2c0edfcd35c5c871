import { getChatLink } from '@/base/config';
import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';

/** Returns a function that opens the AI chat with a question about the air, or the messenger if the chat is disabled. */
export const useAskAssistant = () => {
  const { t } = useI18n('aqi');
  const { ai_chat_enabled } = useAppContext();
  return () => {
    const message = t('prompt');
    if (ai_chat_enabled) openRoute('chat', { screen: 'details', params: { message } });
    else openExternalLink(`${getChatLink()}${encodeURIComponent(message)}`);
  };
};
