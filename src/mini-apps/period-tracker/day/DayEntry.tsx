/*
 * Shows one entry of a day as a card with its icon, name, badges, the beginning of its comments
 * and its time. Reports on discharge get an icon and a title of their own, and predictions and
 * examples are marked by badges. The card only reports a press; the parent knows which entry it
 * belongs to.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { PeriodEntry } from '../api/endpoints';
import { EntryBadge } from '../EntryBadge';
import { formatTimestamp, getEntryIcon, getEntryTypeName } from '../entryDisplay';
import { entryStyles } from '../entryStyles';

/**
 * The same word serves as an entry's type and as `analysisType` in its metadata.
 */
const REPORT = 'discharge_analysis';

type Props = { entry: PeriodEntry; onPress: () => void };

export const DayEntry = ({ entry, onPress }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const { type, isPrediction, isExample, comments, metadata } = entry;
  // Either mark is enough. An entry of type `period` whose metadata names this analysis gets the
  // report's icon and title, not those of its type. Entries without metadata are judged by their
  // type alone.
  const isReport = type === REPORT || metadata?.analysisType === REPORT;
  // A prediction gets no time, and the empty string leaves out the line with the clock.
  const time = isPrediction ? '' : formatTimestamp(entry, lang);
  // Empty comments have to become `null`: with `&&` the empty string itself would end up in the
  // `View`, and React Native allows strings only inside a text element.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [entryStyles.card, isExample && styles.example, pressed && entryStyles.dim]}
      onPress={onPress}
    >
      <View style={entryStyles.circle}>
        <Text text={getEntryIcon(isReport ? REPORT : type)} size="xl" />
      </View>
      <View style={styles.words}>
        <View style={styles.line}>
          <View style={styles.title}>
            <Text
              text={isReport ? t('day_details.vaginal_discharge_report') : getEntryTypeName(type, i18n)}
              weight="semibold"
              style={entryStyles.name}
            />
            {isPrediction && <EntryBadge kind="prediction" />}
            {isExample && <EntryBadge kind="example" />}
          </View>
          <Icon name="arrowRight" size={16} variant="secondary" />
        </View>
        {comments ? <Text text={comments} size="sm" variant="secondary" numberOfLines={2} /> : null}
        {time !== '' && (
          <View style={styles.time}>
            <Icon name="clockOutlines" size={14} variant="secondary" />
            <Text text={time} size="xs" variant="secondary" />
          </View>
        )}
      </View>
    </Pressable>
  );
};

/**
 * `example` follows the card's style in the list, so its colours win over those of the card.
 */
const styles = StyleSheet.create({
  example: { borderColor: colors.periodTrackerExampleBorder, backgroundColor: colors.periodTrackerExampleBackground },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
