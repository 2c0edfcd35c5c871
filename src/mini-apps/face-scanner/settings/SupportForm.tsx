import { useState } from 'react';
import { isTold } from '@/api/client/writeOnce';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { TextField } from '@/elements/inputs/TextField';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useHold, useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { accepted } from '../accepted';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';

export const SupportForm = ({ userId }: { userId: string }) => {
  const { i18n } = useI18n();
  const [message, setMessage] = useState('');
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  useHold(isBusy);

  const send = async () => {
    const text = message.trim();
    if (!text) {
      showAlert(i18n.t('face_skin_scanner.settings_empty_message'), i18n.t('face_skin_scanner.settings_enter_message'));
      return;
    }
    captureAnalyticsEvent('face_skin_scanner_settings_send_message_click');
    try {
      await accepted(faceSkinScannerApiClient.sendSupportMessage({ userId, message: text, platform: 'android' }));
    } catch (error) {
      reportError(error);
      if (isTold(error)) return;
      return visit.goOn(() =>
        showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.settings_send_failed')),
      );
    }
    visit.goOn(() =>
      showAlert(
        i18n.t('face_skin_scanner.settings_message_sent'),
        i18n.t('face_skin_scanner.settings_message_sent_desc'),
        [{ text: i18n.t('face_skin_scanner.ok'), onPress: () => setMessage('') }],
      ),
    );
  };

  return (
    <>
      <Text text={i18n.t('face_skin_scanner.settings_support_desc')} variant="secondary" />
      <TextField
        multiline
        numberOfLines={4}
        value={message}
        placeholder={i18n.t('face_skin_scanner.settings_support_placeholder')}
        readable={isBusy}
        style={{ height: moderateScale(104), paddingTop: 12, paddingBottom: 12, textAlignVertical: 'top' }}
        onChangeText={setMessage}
      />
      <Button
        text={i18n.t(isBusy ? 'face_skin_scanner.settings_sending' : 'face_skin_scanner.settings_send_message')}
        loading={isBusy}
        disabled={isBusy}
        onPress={() => run(send)}
      />
    </>
  );
};
