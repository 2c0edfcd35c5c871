import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonFilterCheckbox } from '@/elements/ButtonFilterCheckbox';
import { Calendar } from '@/elements/Calendar';
import { monthAfter, today } from '@/elements/calendar/month';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { formSectionCardStyles } from '@/elements/formSectionCardStyles';
import { PreviewImageCard } from '@/elements/PreviewImageCard';
import { ProgressStep } from '@/elements/ProgressStep';
import { ProgressStepSeparator } from '@/elements/ProgressStepSeparator';
import { TextWithNumber } from '@/elements/TextWithNumber';
import { LightTheme } from '@/elements/theme';
import { Sample } from '../Sample';

const now = today();

export const ChoicesSection = () => {
  const [chosen, setChosen] = useState<string[]>([]);
  const [month, setMonth] = useState(now);
  const [row, setRow] = useState(0);

  return (
    <>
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
  card: { backgroundColor: LightTheme.colors.fillLight, borderRadius: 16 },
});
