import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { FlamePicture } from '../badges/badgePictures';
import { useRemainingTime } from '../product/useRemainingTime';

type Props = {
  /** Percent. */
  remainingPercentage?: number;
  /** Unix seconds. */
  endDate?: number;
};

/** How much of a campaign's stock is left, and for how long. */
export const ProgressBadge = ({ remainingPercentage = 0, endDate }: Props) => {
  const { i18n } = useI18n();
  const left = useRemainingTime(remainingPercentage && endDate ? endDate * 1000 : undefined);
  if (!left || left.isOver) return null;
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <View style={[styles.level, { width: `${remainingPercentage}%` }]} />
        <FlamePicture />
        <Text
          text={i18n.t('texts.left', { number: remainingPercentage })}
          size="xs"
          variant="error"
          numberOfLines={1}
        />
      </View>
      <Text text={left.clock()} size="xs" variant="error" style={styles.clock} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 11 },
  pill: {
    flex: 1,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.fillGlowError,
  },
  // Otherwise a browser draws it over the flame.
  level: { position: 'absolute', left: 0, top: 0, bottom: 0, zIndex: -1, backgroundColor: colors.fillLightError },
  clock: { fontVariant: ['tabular-nums'] },
});
