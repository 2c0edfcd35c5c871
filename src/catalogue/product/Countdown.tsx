import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import type { TextSize, TextWeight } from '@/elements/fontStyles';
import { Text } from '@/elements/Text';
import type { TextVariant } from '@/elements/variantColor';
import { useRemainingTime } from './useRemainingTime';

type Props = {
  endtime?: string;
  /** With more days than this left, only the days are told. */
  daysLimit?: number;
  /** Before the time. */
  label?: string;
  timeSize?: TextSize;
  timeWeight?: TextWeight;
  variant?: TextVariant;
  style?: StyleProp<ViewStyle>;
};

/** The time until something ends; nothing once it has. */
export const Countdown = ({
  endtime,
  daysLimit = 3,
  label,
  timeSize = 'base',
  timeWeight = 'regular',
  variant,
  style,
}: Props) => {
  const { i18n } = useI18n();
  const left = useRemainingTime(endtime);
  if (!left || left.isOver) return null;
  const time = left.days > daysLimit ? `${left.days} ${i18n.t('texts.days')}` : left.clock();
  const look = { size: timeSize, weight: timeWeight, variant };
  return (
    <View style={[styles.row, style]}>
      {label && <Text text={label} {...look} />}
      <Text text={time} {...look} style={styles.time} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  time: { fontVariant: ['tabular-nums'] },
});
