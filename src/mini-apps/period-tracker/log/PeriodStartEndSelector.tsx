import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { chosenStyles } from '../chosenStyles';

const OPTIONS = [
  {
    isStart: true,
    name: 'period_tracker.add_log.first_day',
    description: 'period_tracker.add_log.first_day_description',
  },
  {
    isStart: false,
    name: 'period_tracker.add_log.ongoing_day',
    description: 'period_tracker.add_log.ongoing_description',
  },
] as const;

type Props = {
  /** Missing until the user has chosen. */
  isPeriodStart?: boolean;
  onSelect: (isPeriodStart: boolean) => void;
};

/** Asks whether a day is the first of a period or a later one. The end of a period isn't logged. */
export const PeriodStartEndSelector = ({ isPeriodStart, onSelect }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const title = t('add_log.period_start_or_end');
  return (
    <View role="radiogroup" aria-label={title} style={styles.group}>
      <View>
        <Text text={title} size="lg" weight="semibold" />
        <Text text={t('add_log.period_helps_predictions')} size="sm" variant="secondary" />
      </View>
      {OPTIONS.map(({ isStart, name, description }) => {
        const isChosen = isStart === isPeriodStart;
        return (
          <Pressable
            key={name}
            role="radio"
            aria-checked={isChosen}
            style={[chosenStyles.box, styles.option, isChosen && chosenStyles.chosen]}
            onPress={() => onSelect(isStart)}
          >
            <View style={[styles.circle, isChosen && styles.marked]}>{isChosen && <View style={styles.dot} />}</View>
            <View style={styles.words}>
              <Text text={i18n.t(name)} weight="medium" style={isChosen && chosenStyles.text} />
              <Text text={i18n.t(description)} size="sm" variant="secondary" />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  group: { gap: 10 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: { ...disc(22), borderWidth: 2, borderColor: colors.periodTrackerBorderDefault },
  marked: { borderColor: colors.periodTrackerTodayBorder },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.periodTrackerTodayBorder },
  words: { flex: 1 },
});
