import { getChatLink } from '@/base/config';
import { useAppContext } from '@/base/flags';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { openOutside } from '@/contact/openOutside';

/** Takes questions about the air to the assistant; to the messenger, where there is none. */
export const useAskAssistant = () => {
  const { t } = useI18n('aqi');
  const { ai_chat_enabled } = useAppContext();
  return () => {
    const message = t('prompt');
    if (ai_chat_enabled) open('chat', { screen: 'details', params: { message } });
    else openOutside(`${getChatLink()}${encodeURIComponent(message)}`);
  };
};
