import type { Ref } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { openNotificationSettings } from '@/platform/links/links';
import { PermissionSwitch, type PermissionSwitchRef } from './PermissionSwitch';
import { NotificationsPicture } from './pictures/NotificationsPicture';
import { requestNotificationsPermissions } from './requestNotificationsPermissions';

type Props = { onRefetch: () => void; ref: Ref<PermissionSwitchRef> };

export const PermissionNotificationsModal = (sheet: Props) => {
  const { i18n } = useI18n();
  return (
    <PermissionSwitch
      {...sheet}
      permission="notifications"
      picture={<NotificationsPicture />}
      off={{
        title: i18n.t('texts.enable_notification_authorization'),
        description: i18n.t('texts.enable_notification_authorization_description'),
      }}
      on={{
        title: i18n.t('texts.disable_notification_authorization'),
        description: i18n.t('texts.disable_notification_authorization_description'),
      }}
      ask={requestNotificationsPermissions}
      openSettings={openNotificationSettings}
    />
  );
};
