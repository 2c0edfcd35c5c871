import { StyleSheet } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useHold, useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { forgetFiles } from '@/platform/files/forgetFiles';
import { accepted } from '../accepted';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';

type Props = { userId: string; onDataDeleted: () => void };

export const DeleteAll = ({ userId, onDataDeleted }: Props) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  useHold(isBusy);

  const deleteData = async () => {
    // The question may be answered by whoever holds the phone after its owner's session has ended.
    if (!visit.isInFront()) return;
    captureAnalyticsEvent('face_skin_scanner_settings_delete_all_confirm');
    try {
      await accepted(faceSkinScannerApiClient.deleteAllHistory({ userId }));
      await forgetFiles().catch(reportError);
    } catch (error) {
      reportError(error);
      visit.goOn(() =>
        showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.settings_delete_failed')),
      );
      return;
    }
    visit.goOn(() =>
      showAlert(
        i18n.t('face_skin_scanner.settings_data_deleted'),
        i18n.t('face_skin_scanner.settings_data_deleted_message'),
        [{ text: i18n.t('face_skin_scanner.ok'), onPress: onDataDeleted }],
      ),
    );
  };

  const ask = () => {
    captureAnalyticsEvent('face_skin_scanner_settings_delete_all_click');
    showAlert(
      i18n.t('face_skin_scanner.settings_delete_all_title'),
      i18n.t('face_skin_scanner.settings_delete_all_message'),
      [
        { text: i18n.t('face_skin_scanner.cancel'), style: 'cancel' },
        {
          text: i18n.t('face_skin_scanner.settings_delete_all_button'),
          style: 'destructive',
          onPress: () => run(deleteData),
        },
      ],
    );
  };

  return (
    <>
      <Text text={i18n.t('face_skin_scanner.settings_danger_desc')} style={styles.text} />
      <Button
        text={i18n.t(isBusy ? 'face_skin_scanner.settings_deleting' : 'face_skin_scanner.settings_delete_all_button')}
        variant="danger"
        before={isBusy ? undefined : <Icon name="trash" size={18} variant="light" />}
        loading={isBusy}
        disabled={isBusy}
        onPress={ask}
      />
    </>
  );
};

const styles = StyleSheet.create({ text: { color: LightTheme.colors.faceSkinScannerDangerText } });
