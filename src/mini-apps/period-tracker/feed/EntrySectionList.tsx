import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { Text } from '@/elements/Text';
import type { PeriodEntry } from '../api/endpoints';
import { getDisplayDate } from '../entryDisplay';
import type { FeedSection } from '../state/entryList';
import { PeriodEntryItem } from './PeriodEntryItem';

type Props = {
  sections: FeedSection[];
  onEntryPress: (entry: PeriodEntry) => void;
  onEntryLongPress: (entry: PeriodEntry) => void;
};

export const EntrySectionList = ({ sections, onEntryPress, onEntryLongPress }: Props) => {
  const { i18n, lang } = useI18n();
  const today = useToday();
  return sections.map(({ title, data }) => {
    const day = getDisplayDate(title, today, i18n, lang);
    return (
      <View key={title} role="region" aria-label={day} style={styles.section}>
        <Text text={day} size="sm" weight="medium" variant="secondary" textAlign="center" role="heading" />
        {data.map((entry) => (
          <PeriodEntryItem key={entry.id} item={entry} onPress={onEntryPress} onLongPress={onEntryLongPress} />
        ))}
      </View>
    );
  });
};

const styles = StyleSheet.create({ section: { gap: 8, marginBottom: 16 } });
