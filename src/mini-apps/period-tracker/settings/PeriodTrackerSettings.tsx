import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { SECTION_PICTURE_SIZE, SettingsSection } from '@/mini-app-shared/settings/SettingsSection';
import { SupportForm } from '@/mini-app-shared/settings/SupportForm';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { CalendarPicture } from '../CalendarPicture';
import { TrackerDrawing } from '../TrackerDrawing';
import { DeletePeriodData } from './DeletePeriodData';
import { ReminderRow } from './ReminderRow';
import { trackPeriodSettings } from './trackPeriodSettings';
import { useExport } from './useExport';
import { usePredictionUpdate } from './usePredictionUpdate';
import { useReminders } from './useReminders';

type Props = {
  visible: boolean;
  userId: string;
  onDataReset: () => void;
  /** Called when all data was deleted. */
  onDataDeleted: () => void;
  /** Closes the settings, and opens the questions about the cycle. */
  onOpenOnboarding: () => void;
  onClose: () => void;
};

const FACTS = [1, 2, 3] as const;

/** The tracker's settings. The window's content is unmounted while it is closed, so all state is kept here. */
export const PeriodTrackerSettings = ({
  visible,
  userId,
  onDataReset,
  onDataDeleted,
  onOpenOnboarding,
  onClose,
}: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const { forcePredictionUpdate, isUpdating } = usePredictionUpdate(userId, onDataReset);
  const { reminders, isLocked, handleReminderToggle } = useReminders(userId, visible);
  const [message, setMessage] = useState('');
  const { handleExportData, isExporting } = useExport(userId);

  useEffect(() => {
    if (visible) trackPeriodSettings('view');
  }, [visible]);

  const sendSupportMessage = async (text: string) => {
    trackPeriodSettings('product_feedback_send_message_button_click');
    const body = { userId, message: text, platform: 'android' } as const;
    await requireSuccess(
      periodTrackerApiClient.post('/periodTrackerCrud/contact-support', body, {
        findResult: 'cannot_tell',
        about: text,
      }),
    );
  };

  const updateCycle = () => {
    trackPeriodSettings('update_cycle_info_button_click');
    onOpenOnboarding();
  };

  return (
    <ToolSheet
      visible={visible}
      header={
        <SheetTitle text={t('settings.title')}>
          <TrackerDrawing name="settings" size={moderateScale(32)} />
        </SheetTitle>
      }
      onClose={onClose}
    >
      <SettingsSection
        title={t('settings.cycle_settings')}
        picture={<CalendarPicture size={SECTION_PICTURE_SIZE} />}
        description={t('settings.cycle_settings_description')}
      >
        <Button text={t('settings.update_cycle_info')} onPress={updateCycle} />
      </SettingsSection>

      <SettingsSection
        title={t('settings.how_predictions_work')}
        picture={<TrackerDrawing name="chip" size={SECTION_PICTURE_SIZE} />}
        description={t('settings.predictions_info')}
      >
        <View style={styles.facts}>
          {FACTS.map((fact) => (
            <Bullet key={fact} text={t(`settings.predictions_info_bullet_${fact}`)} variant="secondary" />
          ))}
        </View>
        <Button
          text={t(isUpdating ? 'settings.updating_predictions' : 'settings.force_prediction_update')}
          variant="secondary"
          before={!isUpdating && <Icon name="refresh" size={18} variant="brand" />}
          disabled={isUpdating}
          loading={isUpdating}
          onPress={forcePredictionUpdate}
        />
      </SettingsSection>

      <SettingsSection
        title={t('settings.reminders')}
        picture={<TrackerDrawing name="phone" size={SECTION_PICTURE_SIZE} />}
      >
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
        title={i18n.t('tool_settings.contact_support')}
        picture={<TrackerDrawing name="letter" size={SECTION_PICTURE_SIZE} />}
        description={t('settings.support_description')}
      >
        <SupportForm
          message={message}
          variant="secondary"
          words={{ failed: i18n.t('texts.oops'), done: i18n.t('buttons.confirm') }}
          onChangeMessage={setMessage}
          onSend={sendSupportMessage}
        />
      </SettingsSection>

      <SettingsSection
        title={t('settings.export_my_data')}
        picture={<TrackerDrawing name="folder" size={SECTION_PICTURE_SIZE} />}
        description={t('settings.export_description')}
      >
        <Button
          text={t(isExporting ? 'settings.exporting' : 'settings.export_as_csv')}
          variant="secondary"
          before={!isExporting && <Icon name="downloadOutline" size={18} variant="brand" />}
          disabled={isExporting}
          loading={isExporting}
          onPress={handleExportData}
        />
      </SettingsSection>

      <SettingsSection
        title={i18n.t('tool_settings.danger_zone')}
        picture={<TrackerDrawing name="warning" size={SECTION_PICTURE_SIZE} />}
        description={t('settings.danger_description')}
      >
        <DeletePeriodData
          userId={userId}
          onDeleted={onDataDeleted}
          onRead={() => {
            onClose();
            onDataReset();
          }}
        />
      </SettingsSection>

      <Text text={`User ID: ${userId}`} size="xs" variant="secondary" textAlign="center" />
    </ToolSheet>
  );
};

const styles = StyleSheet.create({
  facts: { gap: 4 },
  divider: { height: 1, backgroundColor: colors.periodTrackerBorderLight },
});
