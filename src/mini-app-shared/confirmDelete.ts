import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';

/** Asks the user to confirm a deletion, which can't be undone. */
export const confirmDelete = (title: string, message: string, onDelete: () => void, text = i18n.t('buttons.delete')) =>
  showAlert(title, message, [
    { text: i18n.t('buttons.cancel'), style: 'cancel' },
    { text, style: 'destructive', onPress: onDelete },
  ]);
