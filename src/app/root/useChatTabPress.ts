import { useRequestInformation } from '@/app/contact/useRequestInformation';
import { logAppsFlyerInternalChat, logFacebookChat, logTikTokChat } from '@/app/events/chatEvents';
import { useAppContext } from '@/app/flags';
import { open } from '@/app/routes/moves';
import { haptics } from '@/elements/haptics';

/** The AI chat, or the shop's messenger while the server has the chat switched off. */
export const useChatTabPress = () => {
  const { ai_chat_enabled } = useAppContext();
  const requestInformation = useRequestInformation();

  return () => {
    haptics.softTap();
    if (!ai_chat_enabled) return requestInformation.onPress();
    open('chat', { screen: 'details' });
    logFacebookChat();
    logTikTokChat();
    logAppsFlyerInternalChat();
  };
};
