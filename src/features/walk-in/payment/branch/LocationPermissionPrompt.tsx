import { useEffect, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { PermissionLocationModal } from '@/device/permissions/PermissionLocationModal';
import type { PermissionSwitchRef } from '@/device/permissions/PermissionSwitch';

const PROMPT_DELAY_MS = 350;

/** Asks for the location permission, so that the app can find the nearest branch. */
export const LocationPermissionPrompt = ({ isOpen }: { isOpen: boolean }) => {
  const { i18n } = useI18n();
  const sheet = useRef<PermissionSwitchRef>(null);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => sheet.current?.open(), PROMPT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <PermissionLocationModal
      ref={sheet}
      title={i18n.t('texts.which_service_provider')}
      description={i18n.t('texts.enable_service_provider_description')}
    />
  );
};
