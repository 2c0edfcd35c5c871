import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/BottomSheet';
import { openAppSettings } from '@/platform/links/links';
import { checkGeolocationPermissions, getGeolocation, requestGeolocationPermissions } from '../position/geolocation';
import { setStoragePermissionLocationModal } from '../position/locationConsent';
import { PermissionSheet } from './PermissionSheet';
import { LocationPicture } from './pictures/LocationPicture';

export type PermissionLocationModalRef = { open: () => void; close: () => void };

type Props = {
  /** The invitation to share the location. */
  grantedTitle?: string;
  grantedDescription?: string;
  /** The person was asked, whatever the answer. */
  onRefetch?: () => void;
  ref?: Ref<PermissionLocationModalRef>;
};

/** Switches the location on, or leads to where it is switched off. */
export const PermissionLocationModal = ({ grantedTitle, grantedDescription, onRefetch, ref }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const [isShared, setShared] = useState(false);

  const check = async () => setShared((await checkGeolocationPermissions()).enabled);

  useEffect(() => {
    check();
  }, []);

  const close = () => sheet.current?.dismiss();
  const open = () => {
    sheet.current?.present();
    check();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const changeInSettings = async () => {
    await openAppSettings();
    close();
  };

  const share = async () => {
    const { status } = await checkGeolocationPermissions();
    if (status !== 'denied') return changeInSettings();
    await requestGeolocationPermissions();
    await setStoragePermissionLocationModal(true);
    setGeolocationState({ location: await getGeolocation() });
    close();
    onRefetch?.();
  };

  const content = isShared
    ? {
        title: i18n.t('texts.disable_location_authorization'),
        description: i18n.t('texts.disable_location_authorization_description'),
        button: { text: i18n.t('buttons.turn_off_notifications'), variant: 'light_flat' as const },
        onPress: changeInSettings,
      }
    : {
        title: grantedTitle ?? i18n.t('texts.enable_location_authorization'),
        description: grantedDescription ?? i18n.t('texts.enable_location_authorization_description'),
        button: { text: i18n.t('buttons.enable_now') },
        onPress: share,
      };

  return <PermissionSheet ref={sheet} picture={<LocationPicture />} textWeight="semibold" {...content} />;
};
