/*
 * Shows a pain level as a number, a named level and a marker on a rail, all in the same colour.
 * `painLevelOf` first brings the level into the range from 0 to 10, so the widths and positions
 * derived from it stay between 0% and 100%. A high score adds a warning below the rail.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { painLevelOf } from './painLevels';

/** A scale from 0 to 10. */
export const PainLevelIndicator = ({ level }: { level: number }) => {
  const { i18n, t } = useI18n('baby_cry_analyzer');
  // `index` is rounded but `isHigh` is decided by the unrounded score. A level of 6.5 gets the
  // name and colour of level 7 without the warning, which starts at 7.
  const { score, index, color, isHigh } = painLevelOf(level);
  const label = i18n.find(`baby_cry_analyzer.pain_levels.level_${index}`);
  return (
    <View style={styles.scale}>
      <Heading text={t('pain_level')} size="lg" />
      <View style={styles.score}>
        <Text text={score.toFixed(1)} weight="bold" style={[styles.number, { color }]} />
        <Text text="/ 10" variant="secondary" />
      </View>
      <View style={styles.ends}>
        <Text text="0" size="sm" variant="secondary" />
        <Text text={label} size="lg" weight="bold" style={{ color }} />
        <Text text="10" size="sm" variant="secondary" />
      </View>
      <View style={styles.rail}>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${score * 10}%`, backgroundColor: color }]} />
        </View>
        <View style={[styles.marker, { left: `${score * 10}%`, borderColor: color }]} />
      </View>
      {isHigh && (
        <View style={styles.warning}>
          <Icon name="attention" color={colors.fillError} />
          <Text text={t('high_distress_warning')} size="sm" variant="error" style={styles.warningText} />
        </View>
      )}
    </View>
  );
};

/**
 * The rail's height and side margins and the marker's offset all derive from this, so they change
 * together. At a score of 0 the marker is centred on the rail's left end and reaches 10 beyond it,
 * which is exactly the margin. It has to be defined before the styles, which read it as they are
 * created.
 */
const MARKER = 20;

const styles = StyleSheet.create({
  scale: { gap: 8 },
  score: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 6 },
  number: { fontSize: moderateScale(34), lineHeight: moderateScale(48) },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The marker stays within the card at both ends.
  rail: { height: MARKER, justifyContent: 'center', marginHorizontal: MARKER / 2 },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.borderDefault },
  fill: { height: '100%' },
  marker: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    marginLeft: -MARKER / 2,
    borderWidth: 5,
    borderRadius: MARKER / 2,
    backgroundColor: colors.background,
  },
  warning: {
    flexDirection: 'row',
    gap: 10,
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.fillError,
    backgroundColor: colors.fillLight,
  },
  warningText: { flex: 1 },
});
