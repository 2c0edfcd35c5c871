import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar } from '@/elements/calendar/Calendar';
import { DatePill } from '@/elements/calendar/DatePill';
import { monthAfter, toDayRecord } from '@/elements/calendar/month';
import { ExpandArrow } from '@/elements/ExpandArrow';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { formSectionCardStyles } from '@/elements/formSectionCardStyles';
import { ButtonFilterCheckbox } from '@/elements/inputs/ButtonFilterCheckbox';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { CheckMark } from '@/elements/inputs/CheckMark';
import { DatePickerModal } from '@/elements/inputs/date/DatePickerModal';
import { Switch } from '@/elements/inputs/Switch';
import { PreviewImageCard } from '@/elements/pictures/PreviewImageCard';
import { ProgressStep } from '@/elements/progress/ProgressStep';
import { ProgressStepSeparator } from '@/elements/progress/ProgressStepSeparator';
import { SegmentedControl } from '@/elements/progress/SegmentedControl';
import { RangeSlider } from '@/elements/slider/RangeSlider';
import { TextWithNumber } from '@/elements/TextWithNumber';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

const now = toDayRecord(new Date());
const VIEWS = [
  { value: 'daily', text: 'Daily' },
  { value: 'monthly', text: 'Monthly' },
] as const;

export const ChoicesSection = () => {
  const [chosen, setChosen] = useState<string[]>([]);
  const [month, setMonth] = useState(now);
  const [row, setRow] = useState(0);
  const [isOn, setOn] = useState(true);

  const [view, setView] = useState<(typeof VIEWS)[number]['value']>('daily');
  const [age, setAge] = useState(30);
  const [time, setTime] = useState(new Date(2026, 0, 1, 7, 5));
  const [isPicking, setPicking] = useState(false);

  return (
    <>
      <Sample name="Segments">
        <SegmentedControl name="Forecast" options={VIEWS} value={view} onChange={setView} />
      </Sample>
      <Sample name="Switch, CheckMark, ExpandArrow, DatePill" row>
        <Switch name="Reminders" value={isOn} onChange={setOn} />
        <CheckMark isChecked={isOn} />
        <ExpandArrow isExpanded={isOn} />
        <DatePill text="14 March" />
      </Sample>
      <Sample name={`RangeSlider: ${age}`} style={styles.slider}>
        <RangeSlider min={20} max={100} step={5} low={age} names={['Age']} onChange={setAge} />
      </Sample>
      <Sample name="DatePickerModal, for a time">
        <ButtonInput label="Daily reminder" value={format(time, 'HH:mm')} onPress={() => setPicking(true)} />
        <DatePickerModal
          visible={isPicking}
          mode="time"
          title="Daily reminder"
          date={time}
          onConfirm={setTime}
          onClose={() => setPicking(false)}
        />
      </Sample>
      <View style={formSectionCardStyles.card}>
        <TextWithNumber number={2} text="Calendar" />
        <Calendar
          minDate={now.dateString}
          disableArrowLeft={month.dateString <= now.dateString}
          disableArrowRight={month.dateString >= monthAfter(now, 2).dateString}
          markedDates={Object.fromEntries(chosen.map((day) => [day, { selected: true }]))}
          onDayPress={({ dateString }) => setChosen([...chosen.slice(-1), dateString])}
          onMonthChange={setMonth}
        />
      </View>
      <Sample name="ButtonFilterCheckbox">
        <View style={styles.card}>
          <ButtonFilterCheckbox text="Price" checked={row === 0} sort="desc" onPress={() => setRow(0)} />
          <ButtonFilterCheckbox text="Distance" checked={row === 1} onPress={() => setRow(1)} />
          <ButtonFilterCheckbox rate={4} checked={row === 2} last onPress={() => setRow(2)} />
        </View>
      </Sample>
      <Sample name="ProgressStep" row>
        {(['primary', 'warning', 'default'] as const).flatMap((variant) =>
          ['done', 'pending', 'init'].map((icon) => (
            <ProgressStep key={variant + icon} variant={variant} icon={icon} />
          )),
        )}
        <ProgressStepSeparator />
      </Sample>
      <Sample name="PreviewImageCard, FloatingActionButton" row style={{ height: 90 }}>
        <PreviewImageCard />
        <PreviewImageCard width={90} radius={16} />
        <FloatingActionButton onPress={() => {}} />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  slider: { paddingTop: 24 },
  card: { backgroundColor: colors.fillLight, borderRadius: 16 },
});
