import { useEffect, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { PermissionLocationModal } from '@/device/permissions/PermissionLocationModal';
import type { PermissionSwitchRef } from '@/device/permissions/PermissionSwitch';

const PROMPT_DELAY_MS = 350;

/** Offers to find the branch by the phone's position, which the app may not read yet. */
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
