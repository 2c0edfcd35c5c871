import { useEffect, useRef } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getGeolocation } from '../position/geolocation';
import { getStoragePermissionLocationModal } from '../position/locationConsent';
import { askLater } from './askLater';
import { PermissionSheet } from './PermissionSheet';
import { LocationPicture } from './pictures/LocationPicture';

/** Many screens contain this sheet, but it opens at most once per start of the app: on the first of them. */
let isTaken = false;

const canAsk = async () => (await checkPermission('location')) === 'denied';

const ask = async () => {
  if (await canAsk()) setGeolocationState({ location: await getGeolocation() });
};

/** Opens by itself, a moment after the first page that contains it. `PermissionLocationModal` is opened by a press. */
export const RequestPermissionLocationModal = () => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);

  useEffect(() => {
    if (isTaken) return;
    isTaken = true;
    const isOpenQuestion = async () => !(await getStoragePermissionLocationModal()) && canAsk();
    return askLater(isOpenQuestion, () => sheet.current?.present());
  }, []);

  const enable = async () => {
    await ask().catch(reportError);
    sheet.current?.dismiss();
  };

  return (
    <PermissionSheet
      ref={sheet}
      picture={<LocationPicture />}
      title={i18n.t('texts.enable_location_authorization')}
      description={i18n.t('texts.enable_location_authorization_description')}
      button={{ text: i18n.t('buttons.enable_now') }}
      onPress={enable}
    />
  );
};
