import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import { useRequestInformation } from '@/contact/useRequestInformation';
import { haptics } from '@/elements/haptics';
import { trackInAppChat } from '@/events/chatEvents';

/** Opens the AI chat, or the shop's messenger if the server has switched the chat off. */
export const useChatTabPress = () => {
  const { ai_chat_enabled } = useAppContext();
  const requestInformation = useRequestInformation();

  return () => {
    haptics.softTap();
    if (!ai_chat_enabled) return requestInformation.onPress();
    openRoute('chat', { screen: 'details' });
    trackInAppChat();
  };
};
