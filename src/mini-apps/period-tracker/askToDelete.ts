import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import { showAlert } from '@/platform/alerts/showAlert';

/** An entry that was deleted doesn't come back. */
export const askToDelete = (i18n: Lookup, title: TextKey, onDelete: () => void) =>
  showAlert(i18n.t(title) as string, i18n.t('period_tracker.entry_details.delete_confirm_message'), [
    { text: i18n.t('buttons.cancel'), style: 'cancel' },
    { text: i18n.t('buttons.delete'), style: 'destructive', onPress: onDelete },
  ]);
