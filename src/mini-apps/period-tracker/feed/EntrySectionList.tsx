import { Fragment, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Heading } from '@/elements/Heading';
import type { PeriodEntry } from '../api/endpoints';
import { getDisplayDate } from '../entryDisplay';
import { entriesByDay } from '../state/entryList';
import { PeriodEntryItem } from './PeriodEntryItem';

type Props = {
  entries: PeriodEntry[];
  onEntryPress: (entry: PeriodEntry) => void;
  onEntryLongPress: (entry: PeriodEntry) => void;
  /** Called with the position of the latest day that isn't ahead. */
  onLatestPlaced?: (top: number) => void;
};

/** Enough days to fill the screen. */
const FIRST = 8;

export const EntrySectionList = ({ entries, onEntryPress, onEntryLongPress, onLatestPlaced }: Props) => {
  const { i18n, lang } = useI18n();
  const today = useToday();
  const days = [...entriesByDay(entries)];
  const latest = days.findLast(([date]) => date <= toIsoDay(today));
  // A long diary takes time to draw: the latest days are drawn with the page, and the others right after it.
  const isComplete = useDeferredValue(true, false);
  const first = Math.max(0, Math.min(latest ? days.indexOf(latest) : 0, days.length - FIRST));
  return (isComplete ? days : days.slice(first, first + FIRST)).map((section) => {
    const [date, ofDay] = section;
    const day = getDisplayDate(date, today, i18n, lang);
    return (
      <Fragment key={date}>
        {isComplete && section === latest && (
          // Its own view, as browsers don't call `onLayout` for a section that has only moved.
          <View onLayout={({ nativeEvent }) => onLatestPlaced?.(nativeEvent.layout.y)} />
        )}
        <View role="region" aria-label={day} style={styles.section}>
          <Heading text={day} size="sm" weight="medium" variant="secondary" textAlign="center" />
          {ofDay.map((entry) => (
            <PeriodEntryItem key={entry.id} item={entry} onPress={onEntryPress} onLongPress={onEntryLongPress} />
          ))}
        </View>
      </Fragment>
    );
  });
};

const styles = StyleSheet.create({ section: { gap: 8, marginBottom: 16 } });
