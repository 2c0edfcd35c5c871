import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import type { Permission } from '@/platform/permissions/types';
import { PermissionSheet } from './PermissionSheet';

export type PermissionSwitchRef = { open: () => void };

type Words = { title: string; description: string };

type Props = {
  permission: Permission;
  picture: ReactNode;
  /** Shown while the permission isn't granted. */
  off: Words;
  /** Shown while the permission is granted. */
  on: Words;
  ask: () => Promise<unknown>;
  openSettings: () => Promise<void>;
  /** Called when the user has been asked, whatever the answer. */
  onRefetch?: () => void;
  ref?: Ref<PermissionSwitchRef>;
};

/** A sheet that asks for a permission. If it is granted already, the sheet leads to the settings where it can be revoked. */
export const PermissionSwitch = ({ permission, picture, off, on, ask, openSettings, onRefetch, ref }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const [isOn, setOn] = useState(false);

  const check = () => checkPermission(permission).then((status) => setOn(status === 'granted'), reportError);
  useEffect(() => {
    check();
  }, []);

  const open = () => {
    sheet.current?.present();
    check();
  };
  useImperativeHandle(ref, () => ({ open }));

  const changeInSettings = async () => {
    await openSettings();
    sheet.current?.dismiss();
  };

  const turnOn = async () => {
    if ((await checkPermission(permission)) !== 'denied') return changeInSettings();
    await ask();
    sheet.current?.dismiss();
    onRefetch?.();
  };

  return (
    <PermissionSheet
      ref={sheet}
      picture={picture}
      {...(isOn ? on : off)}
      button={{
        text: i18n.t(isOn ? 'buttons.turn_off_notifications' : 'buttons.enable_now'),
        variant: isOn ? 'light_flat' : undefined,
        textWeight: 'semibold',
      }}
      onPress={isOn ? changeInSettings : turnOn}
    />
  );
};
