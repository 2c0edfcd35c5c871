import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { TextField } from '@/elements/inputs/TextField';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { reportError } from '@/platform/errorReports/reportError';
import { CalendarPicture } from '../CalendarPicture';
import { MenuDrawing } from '../feed/MenuDrawing';
import { SheetTitle } from '../SheetTitle';
import { TrackerSheet } from '../TrackerSheet';
import { captureSettings } from './captureSettings';
import { ReminderRow } from './ReminderRow';
import { SECTION_PICTURE, SettingsSection } from './SettingsSection';
import { useDeleteAll } from './useDeleteAll';
import { useExport } from './useExport';
import { usePredictionUpdate } from './usePredictionUpdate';
import { useReminders } from './useReminders';
import { useSupportMessage } from './useSupportMessage';

type Props = {
  visible: boolean;
  userId: string;
  /** Reads the entries again; fails when they don't come. */
  onDataReset: () => Promise<unknown>;
  /** Nothing is left of them. */
  onDataDeleted: () => void;
  /** Leaves the settings for the questions about the cycle. */
  onOpenOnboarding: () => void;
  onClose: () => void;
};

const FACTS = [
  'period_tracker.settings.predictions_info_bullet_1',
  'period_tracker.settings.predictions_info_bullet_2',
  'period_tracker.settings.predictions_info_bullet_3',
] as const;

/** What stands here, and what is under way, outlasts the window: its content is gone while it is closed. */
export const PeriodTrackerSettings = ({
  visible,
  userId,
  onDataReset,
  onDataDeleted,
  onOpenOnboarding,
  onClose,
}: Props) => {
  const { i18n } = useI18n();
  const refresh = () => {
    onDataReset().catch(reportError);
  };
  const { forcePredictionUpdate, isUpdating } = usePredictionUpdate(userId, refresh);
  const { reminders, isLocked, handleReminderToggle } = useReminders(userId, visible);
  const { supportMessage, setSupportMessage, sendSupportMessage, isSending } = useSupportMessage(userId);
  const { handleExportData, isExporting } = useExport(userId);
  const { handleDeleteAllData, isDeleting } = useDeleteAll(userId, {
    onDeleted: onDataDeleted,
    onRead: () => {
      onClose();
      refresh();
    },
  });

  useEffect(() => {
    if (visible) captureSettings('view');
  }, [visible]);

  const updateCycle = () => {
    captureSettings('update_cycle_info_button_click');
    onOpenOnboarding();
  };

  return (
    <TrackerSheet
      visible={visible}
      header={
        <SheetTitle text={i18n.t('period_tracker.settings.title')}>
          <MenuDrawing name="settings" size={moderateScale(32)} />
        </SheetTitle>
      }
      onClose={onClose}
    >
      <SettingsSection
        title={i18n.t('period_tracker.settings.cycle_settings')}
        picture={<CalendarPicture size={SECTION_PICTURE} />}
        description={i18n.t('period_tracker.settings.cycle_settings_description')}
      >
        <Button text={i18n.t('period_tracker.settings.update_cycle_info')} onPress={updateCycle} />
      </SettingsSection>

      <SettingsSection
        title={i18n.t('period_tracker.settings.how_predictions_work')}
        picture="chip"
        description={i18n.t('period_tracker.settings.predictions_info')}
      >
        <View style={styles.facts}>
          {FACTS.map((fact) => (
            <View key={fact} style={styles.fact}>
              <Text text="•" variant="secondary" />
              <Text text={i18n.t(fact)} variant="secondary" style={styles.words} />
            </View>
          ))}
        </View>
        <Button
          text={i18n.t(
            isUpdating
              ? 'period_tracker.settings.updating_predictions'
              : 'period_tracker.settings.force_prediction_update',
          )}
          variant="secondary"
          before={!isUpdating && <Icon name="refresh" size={18} variant="brand" />}
          disabled={isUpdating}
          loading={isUpdating}
          onPress={forcePredictionUpdate}
        />
      </SettingsSection>

      <SettingsSection title={i18n.t('period_tracker.settings.reminders')} picture="phone">
        <ReminderRow
          kind="period"
          isOn={reminders.period}
          isLocked={isLocked}
          onChange={(isOn) => handleReminderToggle('period', isOn)}
        />
        <View style={styles.divider} />
        <ReminderRow
          kind="fertility"
          isOn={reminders.fertility}
          isLocked={isLocked}
          onChange={(isOn) => handleReminderToggle('fertility', isOn)}
        />
      </SettingsSection>

      <SettingsSection
        title={i18n.t('period_tracker.settings.contact_support')}
        picture="letter"
        description={i18n.t('period_tracker.settings.support_description')}
      >
        <TextField
          multiline
          numberOfLines={4}
          value={supportMessage}
          placeholder={i18n.t('period_tracker.settings.support_placeholder')}
          readable={isSending}
          containerStyle={styles.frame}
          style={styles.field}
          onChangeText={setSupportMessage}
        />
        <Button
          text={i18n.t(isSending ? 'period_tracker.settings.sending_message' : 'period_tracker.settings.send_message')}
          variant="secondary"
          disabled={isSending}
          loading={isSending}
          onPress={sendSupportMessage}
        />
      </SettingsSection>

      <SettingsSection
        title={i18n.t('period_tracker.settings.export_my_data')}
        picture="folder"
        description={i18n.t('period_tracker.settings.export_description')}
      >
        <Button
          text={i18n.t(isExporting ? 'period_tracker.settings.exporting' : 'period_tracker.settings.export_as_csv')}
          variant="secondary"
          before={!isExporting && <Icon name="downloadOutline" size={18} variant="brand" />}
          disabled={isExporting}
          loading={isExporting}
          onPress={handleExportData}
        />
      </SettingsSection>

      <SettingsSection
        title={i18n.t('period_tracker.settings.danger_zone')}
        picture="warning"
        description={i18n.t('period_tracker.settings.danger_description')}
      >
        <Button
          text={i18n.t(isDeleting ? 'period_tracker.settings.deleting' : 'period_tracker.settings.delete_all_my_data')}
          variant="danger"
          before={!isDeleting && <Icon name="trash" size={18} variant="light" />}
          disabled={isDeleting}
          loading={isDeleting}
          onPress={handleDeleteAllData}
        />
      </SettingsSection>

      <Text text={`User ID: ${userId}`} size="xs" variant="secondary" textAlign="center" />
    </TrackerSheet>
  );
};

const { periodTrackerBorderLight, periodTrackerInputBackground } = LightTheme.colors;

const styles = StyleSheet.create({
  facts: { gap: 4 },
  fact: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  divider: { height: 1, backgroundColor: periodTrackerBorderLight },
  frame: { borderRadius: 12, shadowOpacity: 0, elevation: 0 },
  field: {
    height: moderateScale(104),
    paddingVertical: 12,
    borderRadius: 12,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerInputBackground,
    textAlignVertical: 'top',
  },
});
