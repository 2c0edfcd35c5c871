import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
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
};

/** Enough days to fill the screen. */
const FIRST = 8;

export const EntrySectionList = ({ entries, onEntryPress, onEntryLongPress }: Props) => {
  const { i18n, lang } = useI18n();
  const today = useToday();
  // A long diary takes time to draw: the first days are drawn with the page, and the others right after it.
  const shown = useDeferredValue(Number.POSITIVE_INFINITY, FIRST);
  return [...entriesByDay(entries)].slice(0, shown).map(([date, ofDay]) => {
    const day = getDisplayDate(date, today, i18n, lang);
    return (
      <View key={date} role="region" aria-label={day} style={styles.section}>
        <Heading text={day} size="sm" weight="medium" variant="secondary" textAlign="center" />
        {ofDay.map((entry) => (
          <PeriodEntryItem key={entry.id} item={entry} onPress={onEntryPress} onLongPress={onEntryLongPress} />
        ))}
      </View>
    );
  });
};

const styles = StyleSheet.create({ section: { gap: 8, marginBottom: 16 } });
