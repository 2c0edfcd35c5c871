import { useEffect, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';

/** Alerts of one page: what is still under way when it closes says nothing any more. */
export const useOwnAlerts = () => {
  const { i18n } = useI18n();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return (title: string, message: string) => {
    if (isOpen.current) showAlert(title, message, [{ text: i18n.t('buttons.ok') }]);
  };
};
