import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { SettingsSection } from '@/mini-app-shared/settings/SettingsSection';
import { SupportForm } from '@/mini-app-shared/settings/SupportForm';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import { ScannerPicture } from '../ScannerPicture';
import { CreditsCard } from './CreditsCard';
import { DeleteScannerData } from './DeleteScannerData';

type Props = { userId: string; onDataDeleted: () => void };

export const GeneralTab = ({ userId, onDataDeleted }: Props) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const [message, setMessage] = useState('');

  const send = (text: string) => {
    captureAnalyticsEvent('face_skin_scanner_settings_send_message_click');
    return requireSuccess(faceSkinScannerApiClient.sendSupportMessage({ userId, message: text, platform: 'android' }));
  };

  return (
    <>
      <SettingsSection title={t('settings_credits')} picture={<ScannerPicture file="credits.png" />}>
        <CreditsCard userId={userId} />
      </SettingsSection>
      <SettingsSection
        title={i18n.t('tool_settings.contact_support')}
        picture={<ScannerPicture file="contact-support.png" />}
        description={t('settings_support_desc')}
      >
        <SupportForm
          message={message}
          words={{ failed: t('error'), done: i18n.t('buttons.ok') }}
          onChangeMessage={setMessage}
          onSend={send}
        />
      </SettingsSection>
      <SettingsSection
        isDanger
        title={i18n.t('tool_settings.danger_zone')}
        picture={<ScannerPicture file="danger-zone.png" />}
        description={t('settings_danger_desc')}
      >
        <DeleteScannerData userId={userId} onDataDeleted={onDataDeleted} />
      </SettingsSection>
    </>
  );
};
