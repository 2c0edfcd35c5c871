import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { chosenStyles } from '../chosenStyles';
import { getEntryIcon, getEntryTypeName } from '../entryDisplay';
import { LOG_TYPES, type LogType } from './logEntry';

type Props = { selectedType?: LogType; onTypeSelect: (type: LogType) => void };

/** Chooses the type of a new entry: a day of a period, sex, mood or a diary note. */
export const PeriodTypeSelector = ({ selectedType, onTypeSelect }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const title = t('add_log.select_type');
  return (
    <View role="radiogroup" aria-label={title} style={styles.group}>
      <Text text={title} size="lg" weight="semibold" />
      <View style={styles.tiles}>
        {LOG_TYPES.map((type) => {
          const isChosen = type === selectedType;
          return (
            <Pressable
              key={type}
              role="radio"
              aria-checked={isChosen}
              style={[chosenStyles.box, styles.tile, isChosen && chosenStyles.chosen]}
              onPress={() => onTypeSelect(type)}
            >
              <View style={[styles.circle, isChosen && { backgroundColor: COLORS[type] }]}>
                <Text text={getEntryIcon(type)} style={styles.icon} />
              </View>
              <Text
                text={getEntryTypeName(type, i18n)}
                weight="medium"
                textAlign="center"
                style={isChosen && chosenStyles.text}
              />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

const COLORS: Record<LogType, string> = {
  period: colors.periodTrackerPeriod,
  sex: colors.periodTrackerSex,
  mood: colors.periodTrackerMood,
  diary: colors.periodTrackerDiary,
};

const styles = StyleSheet.create({
  group: { gap: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Two to a row.
  tile: { flexBasis: '40%', flexGrow: 1, alignItems: 'center', gap: 8, paddingVertical: 14 },
  circle: { ...disc(moderateScale(48)), backgroundColor: colors.periodTrackerEntryIconBackground },
  icon: { fontSize: moderateScale(22), lineHeight: moderateScale(32) },
});
