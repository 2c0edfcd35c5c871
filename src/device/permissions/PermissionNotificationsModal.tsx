import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/BottomSheet';
import { openNotificationSettings } from '@/platform/links/links';
import { checkNotificationsPermissions, requestNotificationsPermissions } from './notificationsPermissions';
import { PermissionSheet } from './PermissionSheet';
import { NotificationsPicture } from './pictures/NotificationsPicture';

export type PermissionNotificationsModalRef = { open: () => void; close: () => void };

type Props = {
  titleGranted?: string;
  descriptionGranted?: string;
  ctaGranted?: string;
  titleNotGranted?: string;
  descriptionNotGranted?: string;
  ctaNotGranted?: string;
  /** In place of the way to the settings. */
  onPressCtaGranted?: () => void;
  /** After the way to the permission, wherever that led. */
  onPressCtaNotGranted?: () => void;
  /** The person was asked, whatever the answer. */
  onRefetch?: () => void;
  /** Above the texts. */
  image?: ReactNode;
  /** "secondary" has a picture across its top. */
  modalVariant?: 'primary' | 'secondary';
  ref?: Ref<PermissionNotificationsModalRef>;
};

/** Switches the notices on, or leads to where they are switched off. */
export const PermissionNotificationsModal = ({
  onPressCtaGranted,
  onPressCtaNotGranted,
  onRefetch,
  image,
  modalVariant = 'secondary',
  ref,
  ...texts
}: Props) => {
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

  const goOn = async () => {
    if (!onPressCtaGranted) return changeInSettings();
    onPressCtaGranted();
    close();
  };

  const enable = async () => {
    const { status } = await checkNotificationsPermissions();
    if (status !== 'denied') return changeInSettings();
    await requestNotificationsPermissions();
    close();
    onRefetch?.();
  };

  const content = isOn
    ? {
        title: texts.titleGranted ?? i18n.t('texts.disable_notification_authorization'),
        description: texts.descriptionGranted ?? i18n.t('texts.disable_notification_authorization_description'),
        button: {
          text: texts.ctaGranted ?? i18n.t('buttons.turn_off_notifications'),
          variant: 'light_flat' as const,
        },
        onPress: goOn,
      }
    : {
        title: texts.titleNotGranted ?? i18n.t('texts.enable_notification_authorization'),
        description: texts.descriptionNotGranted ?? i18n.t('texts.enable_notification_authorization_description'),
        button: { text: texts.ctaNotGranted ?? i18n.t('buttons.enable_now') },
        onPress: () => enable().finally(onPressCtaNotGranted),
      };

  return (
    <PermissionSheet
      ref={sheet}
      picture={modalVariant === 'secondary' && <NotificationsPicture />}
      image={image}
      textWeight="semibold"
      {...content}
    />
  );
};
