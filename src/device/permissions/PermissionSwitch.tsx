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
  /** Said to those who could give the permission. */
  off: Words;
  /** Said to those who have given it. */
  on: Words;
  ask: () => Promise<unknown>;
  openSettings: () => Promise<void>;
  /** The person was asked, whatever the answer. */
  onRefetch?: () => void;
  ref?: Ref<PermissionSwitchRef>;
};

/** A sheet that switches a permission on, or leads to where it is switched off. */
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
