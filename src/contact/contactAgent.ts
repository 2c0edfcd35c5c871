import type { ChatLinkKind } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { i18n } from '@/base/texts/i18n';
import { trackInAppChat, trackMessengerChat } from '@/events/chatEvents';
import { helpLink } from './helpLink';
import { openExternalLink } from './openExternalLink';

type Contact = { isAiChat: boolean; prompt: string; kind?: ChatLinkKind };

/** Help from the AI assistant, or from a person in the messenger. A phone without the messenger stays silent. */
export const contactAgent = ({ isAiChat, prompt, kind }: Contact) => {
  if (isAiChat) {
    trackInAppChat();
    return openRoute('chat', { screen: 'details', params: { message: prompt } });
  }
  trackMessengerChat();
  return openExternalLink(helpLink(i18n.t('texts.need_help_with_app'), kind));
};
