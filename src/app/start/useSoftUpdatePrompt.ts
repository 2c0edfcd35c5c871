import { useEffect } from 'react';
import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { hasUpdate } from '@/platform/storeVersion/hasUpdate';
import { openStorePage } from './openStorePage';

const PROMPT_DELAY_MS = 5000;

let isDone = false;

const suggestUpdate = async () => {
  if (isDone) return;
  isDone = true;
  if (!(await hasUpdate().catch(reportError))) return;
  showAlert(i18n.t('permissions.update_app_title'), i18n.t('permissions.update_app_description'), [
    { text: i18n.t('buttons.use_current_version'), style: 'cancel' },
    { text: i18n.t('buttons.go_to_app_store'), onPress: openStorePage },
  ]);
};

/** Suggests an update from the store, once per launch and a few seconds after the start. */
export const useSoftUpdatePrompt = () => {
  useEffect(() => {
    const timer = setTimeout(suggestUpdate, PROMPT_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
};
