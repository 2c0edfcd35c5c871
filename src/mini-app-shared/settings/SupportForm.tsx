import type { ComponentProps } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { TextField } from '@/elements/inputs/TextField';
import { moderateScale } from '@/elements/scaling';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';

type Props = {
  message: string;
  onChangeMessage: (message: string) => void;
  /** Rejects if the service doesn't accept the message. */
  onSend: (message: string) => Promise<unknown>;
  variant?: ComponentProps<typeof Button>['variant'];
  /** The title of the alert after a failure, and the button of the alert after a success. */
  words: { failed: string; done: string };
};

/** A form for messages to the makers of the tools. */
export const SupportForm = ({ message, onChangeMessage, onSend, variant, words }: Props) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();
  useBlockClosing(isBusy);

  const send = async () => {
    const text = message.trim();
    if (!text) {
      return visit.runWhenInFront(() =>
        showAlert(i18n.t('tool_settings.empty_message'), i18n.t('tool_settings.enter_message')),
      );
    }
    try {
      await onSend(text);
    } catch (error) {
      return showError(error, words.failed, i18n.t('tool_settings.send_failed'));
    }
    visit.runWhenInFront(() =>
      showAlert(i18n.t('tool_settings.message_sent'), i18n.t('tool_settings.message_sent_thanks'), [
        { text: words.done, onPress: () => onChangeMessage('') },
      ]),
    );
  };

  return (
    <>
      <TextField
        multiline
        numberOfLines={4}
        value={message}
        placeholder={i18n.t('tool_settings.support_placeholder')}
        readable={isBusy}
        style={{ height: moderateScale(104), paddingTop: 12, paddingBottom: 12, textAlignVertical: 'top' }}
        onChangeText={onChangeMessage}
      />
      <Button
        text={i18n.t(isBusy ? 'tool_settings.sending' : 'tool_settings.send_message')}
        variant={variant}
        loading={isBusy}
        disabled={isBusy}
        onPress={() => run(send)}
      />
    </>
  );
};
