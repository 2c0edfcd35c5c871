import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/BottomSheet';
import { openNotificationSettings } from '@/platform/links/links';
import { checkNotificationsPermissions, requestNotificationsPermissions } from './notificationsPermissions';
import { PermissionSheet } from './PermissionSheet';
import { NotificationsPicture } from './pictures/NotificationsPicture';

export type PermissionNotificationsModalRef = { open: () => void; close: () => void };

type Props = {
  /** The person was asked, whatever the answer. */
  onRefetch: () => void;
  ref: Ref<PermissionNotificationsModalRef>;
};

/** Switches the notices on, or leads to where they are switched off. */
export const PermissionNotificationsModal = ({ onRefetch, ref }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const [isOn, setOn] = useState(false);

  const close = () => sheet.current?.dismiss();
  const open = () => {
    sheet.current?.present();
    checkNotificationsPermissions().then(({ enabled }) => setOn(enabled));
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const changeInSettings = async () => {
    await openNotificationSettings();
    close();
  };

  const enable = async () => {
    const { status } = await checkNotificationsPermissions();
    if (status !== 'denied') return changeInSettings();
    await requestNotificationsPermissions();
    close();
    onRefetch();
  };

  const content = isOn
    ? {
        title: i18n.t('texts.disable_notification_authorization'),
        description: i18n.t('texts.disable_notification_authorization_description'),
        button: { text: i18n.t('buttons.turn_off_notifications'), variant: 'light_flat' as const },
        onPress: changeInSettings,
      }
    : {
        title: i18n.t('texts.enable_notification_authorization'),
        description: i18n.t('texts.enable_notification_authorization_description'),
        button: { text: i18n.t('buttons.enable_now') },
        onPress: enable,
      };

  return <PermissionSheet ref={sheet} picture={<NotificationsPicture />} textWeight="semibold" {...content} />;
};
