/*
 * Keeps three answers in local state, a start day and two lengths, and hands them to onSave as
 * CycleFacts. The day comes from a date picker opened by the field, the lengths from two
 * LengthChoice groups, of which the one for the cycle scrolls to its chosen option. Saving goes
 * through useSave, and isSaving disables both footer buttons meanwhile. The visit is closed and
 * success announced only after onSave resolves.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { DatePickerModal } from '@/elements/inputs/date/DatePickerModal';
import type { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { useSave } from '@/mini-app-shared/useSave';
import { showAlert } from '@/platform/alerts/showAlert';
import { CalendarPicture } from '../CalendarPicture';
import { getDisplayDate } from '../entryDisplay';
import { LengthChoice } from './LengthChoice';

export type CycleFacts = {
  /** A calendar day, "2026-03-09". */
  lastPeriodStart: string;
  /**
   * In days, one of PERIOD_LENGTHS.
   */
  periodDuration: number;
  /**
   * In days, one of CYCLE_LENGTHS.
   */
  cycleDuration: number;
};

type Props = {
  visible: boolean;
  /** Rejects if no predictions were made. */
  onSave: (facts: CycleFacts) => Promise<unknown>;
  /**
   * Called by the "later" button and by the sheet itself. After a successful save the visit is
   * closed instead.
   */
  onClose: () => void;
};

const PERIOD_LENGTHS = [3, 4, 5, 6, 7];
/**
 * The 15 lengths from 21 to 35 days, in steps of one. showCycle derives the scroll position from
 * the index in this list.
 */
const CYCLE_LENGTHS = Array.from({ length: 15 }, (_, index) => 21 + index);

/**
 * Both values must occur in the lists above, or no option would be marked as chosen at first.
 */
const START = { periodDuration: 5, cycleDuration: 28 };

/** The width of an option for the cycle's length, with its gap, and the space that stays visible before the chosen one. */
const OPTION = moderateScale(70);
/**
 * Larger than the width of one option, so the option before the chosen one stays in view and shows
 * that the row goes on to the left.
 */
const LEAD = moderateScale(100);

const CycleQuestions = ({ visible, onSave, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const today = useToday();
  // Today is also the latest day the picker allows. The initial value is read once, so the chosen
  // day does not move if today changes later.
  const [start, setStart] = useState(today);
  const [{ periodDuration, cycleDuration }, setLengths] = useState(START);
  const [isPickerOpen, setPickerOpen] = useState(false);
  const { save, isSaving } = useSave(t('prediction.predictions_failed'));
  const visit = useVisit();
  const cycleRow = useRef<ScrollView>(null);

  // Each option starts one OPTION further right than the one before. Leaving out the scaling, 28
  // has index 7 and gives 7 * 70 - 100 = 390, while 22 has index 1 and gives -30, which becomes 0.
  // The first call, when the row has been laid out, jumps there without animation; later choices
  // glide.
  const showCycle = (length: number, animated: boolean) =>
    cycleRow.current?.scrollTo({ x: Math.max(0, CYCLE_LENGTHS.indexOf(length) * OPTION - LEAD), animated });

  // Runs once per mount, so a change of visible alone sends no further event.
  useEffect(() => {
    captureAnalyticsEvent('period_tracker_onboarding_modal_view');
  }, []);

  // Passes the new length on directly, because cycleDuration still holds the old one during this
  // call.
  const chooseCycle = (length: number) => {
    setLengths((before) => ({ ...before, cycleDuration: length }));
    showCycle(length, true);
  };

  const saveFacts = async () => {
    const lastPeriodStart = toIsoDay(start);
    // Sent before the save, so it counts attempts, including those that fail.
    captureAnalyticsEvent('period_tracker_onboarding_modal_save_button_click', {
      last_period_start_date: lastPeriodStart,
      days_period: periodDuration,
      days_between_periods: cycleDuration,
    });
    // If this rejects, the next line is skipped: the visit is not closed and no success is
    // announced. This is why onSave has to reject when there are no predictions.
    await onSave({ lastPeriodStart, periodDuration, cycleDuration });
    // The alert is handed to close as a callback and not shown directly from here.
    visit.close(() => showAlert(t('success'), t('prediction.predictions_generated')));
  };

  // English gets a plural "s" added to the label. No singular is needed, as the shortest period
  // length offered is 3. The cycle options show bare numbers, which keeps them narrow enough for
  // the scrolling row.
  const unit = t('prediction.days_label') + (lang === 'en' ? 's' : '');
  const question = t('prediction.last_period_date');
  const chosenDay = getDisplayDate(toIsoDay(start), today, i18n, lang);

  return (
    <ToolSheet
      visible={visible}
      onClose={onClose}
      header={
        <SheetTitle text={t('prediction.title')}>
          <CalendarPicture size={moderateScale(32)} />
        </SheetTitle>
      }
      footer={
        <>
          <Button
            text={t('prediction.later')}
            variant="light_flat"
            size="lg"
            disabled={isSaving}
            style={styles.half}
            onPress={onClose}
          />
          <Button
            text={t('save')}
            size="lg"
            disabled={isSaving}
            loading={isSaving}
            style={styles.half}
            onPress={() => save(saveFacts)}
          />
        </>
      }
    >
      <View style={styles.notice}>
        <Icon name="informationCircleOutline" color={colors.periodTrackerInfoText} />
        <Text text={t('prediction.intro_info')} size="sm" style={styles.words} />
      </View>

      <View style={styles.question}>
        <Text text={question} weight="semibold" />
        <Pressable
          role="button"
          aria-label={`${question} ${chosenDay}`}
          style={({ pressed }) => [styles.field, pressed && styles.pressed]}
          onPress={() => setPickerOpen(true)}
        >
          <Text text={chosenDay} style={styles.words} />
          <Icon name="arrowBottom" size={14} />
        </Pressable>
      </View>

      <LengthChoice
        label={t('prediction.average_period_length')}
        lengths={PERIOD_LENGTHS}
        chosen={periodDuration}
        unit={unit}
        onChoose={(length) => setLengths((before) => ({ ...before, periodDuration: length }))}
      />
      <LengthChoice
        ref={cycleRow}
        label={t('prediction.average_cycle_length')}
        lengths={CYCLE_LENGTHS}
        chosen={cycleDuration}
        optionWidth={OPTION}
        onPlaced={() => showCycle(cycleDuration, false)}
        onChoose={chooseCycle}
      />

      <DatePickerModal
        visible={isPickerOpen}
        title={question}
        date={start}
        maximumDate={today}
        onConfirm={setStart}
        onClose={() => setPickerOpen(false)}
      />
    </ToolSheet>
  );
};

/**
 * Asks for the facts about the cycle on which the first predictions are based. It shows no predictions itself, and always opens
 * with default values, even if the facts are known.
 */
export const PredictionModal = withWindowVisit(CycleQuestions);

/**
 * With flex: 1, the two footer buttons share the width equally, and a text beside an icon takes
 * the space that is left, so it wraps and the arrow of the date field stays at the right edge.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  notice: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.periodTrackerInfoBackground,
  },
  words: { flex: 1 },
  question: { gap: 8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.periodTrackerBorderDefault,
    backgroundColor: colors.periodTrackerInputBackground,
  },
  pressed: { opacity: 0.5 },
});
