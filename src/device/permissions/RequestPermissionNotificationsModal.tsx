import { useEffect, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { askLater } from './askLater';
import { PermissionSheet } from './PermissionSheet';
import { NotificationsPicture } from './pictures/NotificationsPicture';
import { requestNotificationsPermissions } from './requestNotificationsPermissions';

const canAsk = async () => (await checkPermission('notifications')) === 'denied';

const ask = async () => {
  if (await canAsk()) await requestNotificationsPermissions();
};

/** Opens a moment after each start, until the user has answered the system's own question. */
export const RequestPermissionNotificationsModal = () => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);

  useEffect(() => askLater(canAsk, () => sheet.current?.present()), []);

  const enable = async () => {
    await ask().catch(reportError);
    sheet.current?.dismiss();
  };

  return (
    <PermissionSheet
      ref={sheet}
      picture={<NotificationsPicture />}
      title={i18n.t('texts.enable_request_notification_authorization')}
      description={i18n.t('texts.enable_request_notification_authorization_description')}
      button={{ text: i18n.t('buttons.enable_now') }}
      onPress={enable}
    />
  );
};
