/*
 * Keeps the draft of a support message and sends it. An empty draft is answered with an alert and
 * goes no further. The draft is cleared only when the user confirms the success alert, so after a
 * failure the text is still there for another attempt.
 */
import { useState } from 'react';
import { isTold } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { captureSettings } from './captureSettings';
import { useOwner } from './useOwner';

export const useSupportMessage = (userId: string) => {
  const { i18n } = useI18n();
  const { tell } = useOwner(userId);
  const [supportMessage, setSupportMessage] = useState('');
  const { run, isBusy } = useOneAtATime();

  const sendSupportMessage = () =>
    run(async () => {
      // Only the copy that is sent is trimmed; the field keeps what was typed. A draft of spaces
      // alone becomes '' and counts as empty.
      const message = supportMessage.trim();
      if (!message) {
        return showAlert(
          i18n.t('period_tracker.settings.empty_message'),
          i18n.t('period_tracker.settings.empty_message_description'),
        );
      }
      captureSettings('product_feedback_send_message_button_click');
      try {
        const answer = await periodTrackerApiClient.post(
          '/periodTrackerCrud/contact-support',
          { userId, message, platform: 'android' },
          { findDone: 'nowhere' },
        );
        // Thrown inside the try so that a refusal or a missing answer takes the same path as a
        // failed request.
        if (answer?.success !== true) throw new ExpectedError('The message was not taken');
      } catch (error) {
        reportError(error);
        // For these errors no further alert is shown here.
        if (isTold(error)) return;
        return tell(i18n.t('texts.oops'), i18n.t('period_tracker.settings.send_message_failed'));
      }
      tell(
        i18n.t('period_tracker.settings.message_sent_title'),
        i18n.t('period_tracker.settings.message_sent_message'),
        [{ text: i18n.t('buttons.confirm'), onPress: () => setSupportMessage('') }],
      );
    });

  return { supportMessage, setSupportMessage, sendSupportMessage, isSending: isBusy };
};
