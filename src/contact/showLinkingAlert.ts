import { MESSENGER } from '@/base/config';
import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';

/** Tells the user why a link to another app didn't open. */
export const showLinkingAlert = (problem: 'while_open' | 'no_app' = 'while_open') =>
  showAlert(i18n.t('linking.errors.head_text'), i18n.t(`linking.errors.${problem}`, { app: MESSENGER }), [
    { text: i18n.t('buttons.cancel'), style: 'cancel' },
    { text: i18n.t('buttons.ok') },
  ]);
