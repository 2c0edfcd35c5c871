/*
 * Draws one row per known reason, likeliest first, with a name, a bar and a percentage. A score is
 * used directly as the bar's width, so it has to be a percentage and not a fraction.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AnalysisResult } from '../api/babyCryAnalyzerApiClient';
import { mainReasonOf, rankReasons } from './cryTypes';

/** How likely each reason is. */
export const ReasonBars = ({ result }: { result: AnalysisResult }) => {
  const { i18n } = useI18n();
  const main = mainReasonOf(result);
  return rankReasons(result).map(({ type, score }) => {
    // Matched by type and not by position, because the service may name a main reason that isn't
    // the likeliest. If that reason has no score, no row is highlighted.
    const isMain = type === main;
    // `as const` keeps the literal types, which would otherwise widen to `string`.
    const look = { variant: isMain ? 'primary' : 'secondary', weight: isMain ? 'semibold' : 'regular' } as const;
    return (
      <View key={type} style={styles.row}>
        <Text {...look} text={i18n.find(`baby_cry_analyzer.cry_types.${type}`)} size="sm" style={styles.name} />
        <View style={styles.track}>
          <View style={[styles.bar, isMain && styles.main, { width: `${score}%` }]} />
        </View>
        <Text {...look} text={`${score}%`} size="sm" textAlign="right" style={styles.score} />
      </View>
    );
  });
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { width: '32%' },
  score: { minWidth: 40 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.fillPrimary },
  bar: { height: '100%', borderRadius: 4, backgroundColor: colors.borderDefault },
  main: { backgroundColor: colors.textPrimary },
});
