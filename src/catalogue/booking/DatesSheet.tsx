import { useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { toClinicTime } from '@/api/orders/parseMarketplaceTime';
import type { ReservationTimeSlot } from '@/api/orders/slots';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { Calendar } from '@/elements/calendar/Calendar';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { useToast } from '@/elements/toast/useToast';
import { useVisitState } from '@/elements/visit/useVisitState';
import { Modal } from '@/elements/windows/Modal';
import { pausePressesHere } from '@/platform/gestures/pressPause';
import { sheetStyles } from '../sheetStyles';
import { PreferredDateField } from './PreferredDateField';
import { type PreferredDates, toggleDay } from './preferredDates';

type ChoiceProps = {
  /** "yyyy-MM-dd". */
  minDate: string;
  maxDate?: string;
  /** The time slot that a newly chosen day starts with. */
  defaultSlot: ReservationTimeSlot;
  onClose: () => void;
};

const monthOf = (day: string) => day.slice(0, 7);

const DatesChoice = ({ minDate, maxDate, defaultSlot, onClose }: ChoiceProps) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const toast = useToast();
  const scroll = useRef<ScrollView>(null);
  const isEndWanted = useRef(false);
  const { control, getValues, setValue, trigger } = useFormContext<PreferredDates>();
  const dates = useWatch({ control }) as PreferredDates;
  const thisMonth = monthOf(toIsoDay(useToday()));
  const [month, setMonth] = useVisitState('month', thisMonth);
  const days = [dates.start_date, dates.end_date].filter(Boolean);

  const press = (day: string) => {
    // Ignore further taps at this spot for a moment: a double tap would deselect the day again.
    pausePressesHere();
    const before = getValues();
    const after = toggleDay(before, day, toClinicTime(new Date()));
    if (!after) {
      toast.hideAll();
      toast.show(i18n.t('texts.max_reservation_date_selection'));
      return;
    }
    const changed = after.start_date === before.start_date ? 'end_date' : 'start_date';
    setValue(changed, after[changed]);
    setValue(`${changed}_time`, after[`${changed}_time`]);
    trigger(changed);
    isEndWanted.current = Boolean(after.start_date && after.end_date);
  };

  /** Scrolls to the time slots below the calendar, once those of the second day have made the content longer. */
  const showSlots = () => {
    if (!isEndWanted.current) return;
    isEndWanted.current = false;
    // Scrolling moves something else under the finger: ignore taps at that spot. The confirm button keeps working.
    pausePressesHere();
    scroll.current?.scrollToEnd({ animated: true });
  };

  const canConfirm = days.length === 2;
  return (
    <View style={sheetStyles.body}>
      <ScrollView
        ref={scroll}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        onContentSizeChange={showSlots}
      >
        <View style={styles.band}>
          <Text text={i18n.t('inputs.choose_alternatives_two_dates')} variant="brand" textAlign="center" />
        </View>
        <Calendar
          minDate={minDate}
          maxDate={maxDate}
          markedDates={Object.fromEntries(days.map((day) => [day, { selected: true }]))}
          disableArrowLeft={month <= thisMonth}
          disableArrowRight={maxDate !== undefined && month >= monthOf(maxDate)}
          onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
          onDayPress={({ dateString }) => press(dateString)}
        />
        <PreferredDateField name="start_date" title={i18n.t('inputs.first_alternative')} defaultSlot={defaultSlot} />
        <PreferredDateField name="end_date" title={i18n.t('inputs.second_alternative')} defaultSlot={defaultSlot} />
      </ScrollView>
      <View style={[sheetStyles.footer, { paddingBottom: bottom + 12 }]}>
        <Button
          text={
            canConfirm
              ? i18n.t('buttons.confirm')
              : i18n.t('inputs.select_dates_times_progress', { current: days.length, total: 2 })
          }
          size="lg"
          variant={canConfirm ? 'brand' : 'quinary'}
          disabled={!canConfirm}
          onPress={onClose}
        />
      </View>
    </View>
  );
};

export type DatesSheetProps = ChoiceProps & { visible: boolean };

/** Chooses two preferred days and their time slots. The form around it must hold `PreferredDates`. */
export const DatesSheet = ({ visible, ...choice }: DatesSheetProps) => {
  const { i18n } = useI18n();
  return (
    <Modal
      fillsBottom
      visible={visible}
      title={i18n.t('inputs.choose_two_times')}
      titleTextSize="lg"
      onRequestClose={choice.onClose}
    >
      {/* The app's own toasts would be hidden behind this sheet. */}
      <ToastProvider>
        <DatesChoice {...choice} />
      </ToastProvider>
    </Modal>
  );
};

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { gap: 14, paddingHorizontal: 12, paddingTop: 10, paddingBottom: 20 },
  band: { padding: 8, borderRadius: 8, backgroundColor: colors.fillSecondary },
});
