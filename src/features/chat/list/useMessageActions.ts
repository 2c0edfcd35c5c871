import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import type { ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { openLink } from '@/platform/links/links';
import { copyText } from '@/platform/share/copyText';
import { parseHttpUrl } from '@/platform/webPage/parseHttpUrl';
import { bubbleKindOf } from '../bubbles/bubbleKind';
import { useEditedMessage } from '../composer/EditedMessage';
import { useConversation } from '../conversation/Conversation';
import { decodeHtmlEntities } from '../links/decodeHtmlEntities';
import { useChatToast } from '../useChatToast';
import type { MessageChoice } from './messageChoices';
import { saveFile } from './saveFile';

/** In bytes. For larger files a toast says that the download has started. */
const LARGE = 4 * 1024 * 1024;

type Failure = 'errors.send_message' | 'errors.delete_message' | 'errors.download_file';

/** The actions on a message. Each message has its own guard, so that a slow action doesn't block other messages. */
export const useMessageActions = (message: ChatMessage) => {
  const { i18n } = useI18n();
  const showToast = useChatToast();
  const { resend, remove } = useConversation();
  const [, setEdited] = useEditedMessage();
  const { run } = useOneAtATime();
  const { status, file } = message;

  const attempt = (failure: Failure, act: () => Promise<unknown>) =>
    run(async () => {
      try {
        await act();
      } catch (error) {
        showToast(failure);
        reportError(error);
      }
    });

  const askToDelete = () =>
    showAlert(i18n.t('texts.delete_message_question'), undefined, [
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
      {
        text: i18n.t('buttons.delete_message'),
        style: 'destructive',
        onPress: () => attempt('errors.delete_message', () => remove(message)),
      },
    ]);

  const sendAgain = () => attempt('errors.send_message', () => resend(message));

  const save = () =>
    attempt('errors.download_file', async () => {
      if (!file) return;
      if ((file.size ?? 0) > LARGE) showToast('texts.downloading', 'success');
      await saveFile(file);
      showToast('texts.file_saved', 'success');
    });

  const copy = async () => {
    await copyText(decodeHtmlEntities(message.text));
    showToast('texts.copied', 'success');
  };

  const actions: Record<MessageChoice, () => unknown> = {
    resend: sendAgain,
    copy: () => run(copy),
    edit: () => setEdited(message),
    save,
    remove: askToDelete,
    delete: askToDelete,
  };

  const isOpenedByLink = ['file', 'video'].includes(bubbleKindOf(message));
  const address = status === 'succeeded' && isOpenedByLink && parseHttpUrl(file?.url);
  const open = address ? () => run(() => openLink(address)) : undefined;

  return {
    act: (choice: MessageChoice) => actions[choice](),
    /** What a press on the message does. Bubbles of pictures and voice messages handle their presses themselves. */
    onPress: status === 'failed' ? sendAgain : open,
  };
};
