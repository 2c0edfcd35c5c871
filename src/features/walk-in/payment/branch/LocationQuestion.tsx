import { useEffect, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { PermissionLocationModal, type PermissionLocationModalRef } from '@/device/permissions/PermissionLocationModal';
import { checkGeolocationPermissions } from '@/device/position/geolocation';
import { reportError } from '@/platform/errorReports/reportError';

const PAUSE = 350;

/** Without a branch the app could find out where the person stands, if it may. */
export const LocationQuestion = ({ hasBranch }: { hasBranch: boolean }) => {
  const { i18n } = useI18n();
  const sheet = useRef<PermissionLocationModalRef>(null);

  useEffect(() => {
    if (hasBranch) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const ask = async () => {
      const { enabled } = await checkGeolocationPermissions();
      if (!enabled && isWanted) timer = setTimeout(() => sheet.current?.open(), PAUSE);
    };
    ask().catch(reportError);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [hasBranch]);

  return (
    <PermissionLocationModal
      ref={sheet}
      grantedTitle={i18n.t('texts.which_service_provider')}
      grantedDescription={i18n.t('texts.enable_service_provider_description')}
    />
  );
};
