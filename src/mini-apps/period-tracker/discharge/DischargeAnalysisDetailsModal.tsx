import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { useAnnouncement } from '@/elements/useAnnouncement';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import type { PeriodEntry } from '../api/endpoints';
import { EntryIcon } from '../EntryIcon';
import { getLongDate } from '../entryDisplay';
import { DischargeAnalysisResultView } from './DischargeAnalysisResultView';
import { parseStoredReport } from './parseReport';
import { RuvoHeader } from './RuvoHeader';
import { useReportPhoto } from './useReportPhoto';

type Props = {
  visible: boolean;
  entry: PeriodEntry;
  onDelete: (entryId: string) => void;
  /** Closes the report, and opens the AI assistant. */
  onChatWithGynecologist: () => void;
  onClose: () => void;
};

const track = (what: string) => captureAnalyticsEvent(`period_tracker_feed_log_vaginal_discharge_report_${what}`);

const ReportDetails = ({ visible, entry, onDelete, onChatWithGynecologist, onClose }: Props) => {
  const { t, lang } = useI18n('period_tracker');
  const photo = useReportPhoto(entry);
  useAnnouncement(photo.state === 'failed' ? t('discharge_analysis_details.failed_to_load') : undefined);
  const { summary, analysis, ...report } = parseStoredReport(entry);

  useEffect(() => {
    track('entry_view');
  }, []);

  const remove = () => {
    track('view_delete_log_button_click_confirmed');
    onDelete(entry.id);
    onClose();
  };
  const askToRemove = () => {
    track('view_delete_log_button_click');
    confirmDelete(t('entry_details.delete_confirm_title'), t('entry_details.delete_confirm_message'), remove);
  };
  const askRuvo = () => {
    track('view_ask_ruvo_ai_button_click');
    onChatWithGynecologist();
  };

  return (
    <ToolSheet
      visible={visible}
      header={
        <RuvoHeader title={t('discharge_analyzer.report_title')}>
          <EntryIcon type={entry.type} />
        </RuvoHeader>
      }
      onClose={onClose}
    >
      <Text text={getLongDate(entry.date, lang)} variant="secondary" textAlign="center" />
      {photo.state === 'refreshing' && (
        <View role="status" style={styles.message}>
          <Loader size="large" />
          <Text text={t('discharge_analysis_details.refreshing_image')} variant="secondary" />
        </View>
      )}
      {photo.state === 'failed' && (
        <View role="alert" style={styles.message}>
          <Text text={t('discharge_analysis_details.failed_to_load')} variant="secondary" />
          <Button
            text={t('discharge_analysis_details.tap_to_refresh')}
            size="lg"
            fullWidth={false}
            onPress={photo.refresh}
          />
        </View>
      )}
      {photo.state === 'shown' && (
        <DischargeAnalysisResultView
          {...report}
          imageUri={photo.address}
          summary={summary || t('discharge_analysis_details.no_summary')}
          analysis={analysis || t('discharge_analysis_details.default_analysis')}
          onChatPress={askRuvo}
          onDeletePress={askToRemove}
        />
      )}
    </ToolSheet>
  );
};

/** The window for a stored report on a photo. */
export const DischargeAnalysisDetailsModal = withWindowVisit(ReportDetails);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 16, paddingVertical: 60 },
});
