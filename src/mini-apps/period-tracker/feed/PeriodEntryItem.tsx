import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { PeriodEntry } from '../api/endpoints';
import { EntryBadge } from '../EntryBadge';
import { getEntryIcon, getEntryTypeName } from '../entryDisplay';
import { entryStyles } from '../entryStyles';

type Props = {
  item: PeriodEntry;
  onPress: (entry: PeriodEntry) => void;
  onLongPress: (entry: PeriodEntry) => void;
};

const LONG_PRESS_MS = 500;

export const PeriodEntryItem = ({ item, onPress, onLongPress }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const { type, isPrediction, isExample, comments } = item;
  // The row of a prediction is dimmed as a whole, so its texts keep the darker colour.
  const textVariant = isPrediction ? 'primary' : 'secondary';
  return (
    <Pressable
      role="button"
      delayLongPress={LONG_PRESS_MS}
      onPress={() => onPress(item)}
      onLongPress={() => onLongPress(item)}
      style={({ pressed }) => [entryStyles.card, (pressed || isPrediction) && entryStyles.dim]}
    >
      <View style={[entryStyles.circle, isPrediction && styles.predicted]}>
        <Text text={getEntryIcon(type)} size="xl" />
      </View>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text text={getEntryTypeName(type, i18n)} weight="semibold" style={entryStyles.name} />
          {isExample && <EntryBadge kind="example" />}
          {isPrediction && <EntryBadge kind="prediction" />}
        </View>
        {comments ? (
          <Text text={comments} size="sm" variant={textVariant} numberOfLines={2} />
        ) : (
          !isPrediction && <Text text={t('add_log.entry_comment_placeholder')} size="sm" style={styles.placeholder} />
        )}
        {isPrediction && <Text text={t('entry_details.prediction_notice')} size="xs" variant={textVariant} />}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  predicted: { backgroundColor: colors.periodTrackerPredictionIconBg },
  words: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  placeholder: { color: colors.periodTrackerTextTertiary },
});
