import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { DeleteAllButton } from '@/mini-app-shared/settings/DeleteAllButton';
import { deleteHistory } from '../history/storedHistory';

type Props = { userId: string; onDataDeleted: () => void };

export const DeleteScannerData = ({ userId, onDataDeleted }: Props) => {
  const { i18n, t } = useI18n('face_skin_scanner');

  const ask = (goOn: () => void) => {
    captureAnalyticsEvent('face_skin_scanner_settings_delete_all_click');
    const text = i18n.t('tool_settings.delete_all');
    confirmDelete(t('settings_delete_all_title'), t('settings_delete_all_message'), goOn, text);
  };

  const deleteAll = async () => {
    captureAnalyticsEvent('face_skin_scanner_settings_delete_all_confirm');
    await deleteHistory(userId);
    return {
      title: t('settings_data_deleted'),
      message: t('settings_data_deleted_message'),
      button: { text: i18n.t('buttons.ok'), onPress: onDataDeleted },
    };
  };

  const failureOf = () => ({
    title: t('error'),
    message: t('settings_delete_failed'),
  });

  return <DeleteAllButton userId={userId} ask={ask} deleteAll={deleteAll} failureOf={failureOf} />;
};
