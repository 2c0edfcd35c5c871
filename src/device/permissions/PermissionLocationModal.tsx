import type { Ref } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { openAppSettings } from '@/platform/links/links';
import { getGeolocation, requestGeolocationPermissions } from '../position/geolocation';
import { setStoragePermissionLocationModal } from '../position/locationConsent';
import { PermissionSwitch, type PermissionSwitchRef } from './PermissionSwitch';
import { LocationPicture } from './pictures/LocationPicture';

type Props = {
  /** Replace the texts that invite the user to share the location. */
  title?: string;
  description?: string;
  onRefetch?: () => void;
  ref: Ref<PermissionSwitchRef>;
};

const share = async () => {
  await requestGeolocationPermissions();
  await setStoragePermissionLocationModal(true);
  setGeolocationState({ location: await getGeolocation() });
};

/** Opened by its `ref`, when the user presses something that needs the location. If that is allowed, leads to the settings. */
export const PermissionLocationModal = ({ title, description, ...sheet }: Props) => {
  const { i18n } = useI18n();
  return (
    <PermissionSwitch
      {...sheet}
      permission="location"
      picture={<LocationPicture />}
      off={{
        title: title ?? i18n.t('texts.enable_location_authorization'),
        description: description ?? i18n.t('texts.enable_location_authorization_description'),
      }}
      on={{
        title: i18n.t('texts.disable_location_authorization'),
        description: i18n.t('texts.disable_location_authorization_description'),
      }}
      ask={share}
      openSettings={openAppSettings}
    />
  );
};
