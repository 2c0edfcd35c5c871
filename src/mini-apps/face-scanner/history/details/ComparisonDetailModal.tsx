/*
 * Shows two compared faces with their scores, a written analysis of each, a breakdown by attribute
 * and the advice. The list's item stands in until the full comparison arrives, and stays if the
 * request fails, because no failure is passed to `DetailModal`. Sections therefore have to cope
 * with absent data, and most drop out without it. Sharing sends a link with both scores rather
 * than a picture.
 */
import { StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import type { CompareResult, ComparisonHistoryItem, FaceResult } from '../../api/types';
import { Recommendations } from '../../faces/Recommendations';
import { Disclaimer } from '../../features/Disclaimer';
import { useShareLink } from '../../useShareLink';
import { formatLongDate } from '../storedTime';
import { DetailModal, type DetailProps } from './DetailModal';
import { Bullets, DateLine, DetailSection, DetailText } from './DetailSection';
import { SplitCard } from './SplitCard';
import { useStoredItem } from './useStoredItem';

/**
 * The check covers a missing face as well as two empty lists, so no empty card appears under a
 * title. If just one list has lines, `Bullets` leaves out the other with its label.
 */
const FaceAnalysis = ({ title, face }: { title: string; face?: FaceResult }) => {
  const { t } = useI18n('face_skin_scanner');
  if (!face?.highlights?.length && !face?.lowlights?.length) return null;
  return (
    <DetailSection title={title}>
      <Bullets title={t('pk_strengths')} lines={face.highlights} />
      <Bullets title={t('pk_improve')} lines={face.lowlights} />
    </DetailSection>
  );
};

/**
 * A winner of 'A' puts a badge with "A" and the translated words for winning beside the attribute,
 * and highlights the A pill. A 'tie' gets its own badge text and highlights neither pill. Without
 * a winner there is no badge.
 */
const Breakdown = ({ rows }: { rows: NonNullable<CompareResult['breakdown']> }) => {
  const { t } = useI18n('face_skin_scanner');
  return rows.map(({ attribute, scoreA, scoreB, winner, description }, index) => (
    <View key={index} style={[styles.row, index > 0 && styles.line]}>
      <View style={styles.head}>
        <Text text={attribute} weight="semibold" style={styles.attribute} />
        {winner && (
          <View style={styles.badge}>
            <Text
              text={winner === 'tie' ? t('history_comparison_tie') : `${winner} ${t('pk_wins')}`}
              size="xs"
              weight="semibold"
              style={styles.won}
            />
          </View>
        )}
      </View>
      <View style={styles.pills}>
        {(['A', 'B'] as const).map((side) => {
          // Each pill compares its own letter with the winner, so at most one of the two is
          // highlighted. A missing score shows as `UNKNOWN`, but a score of 0 is kept, since `??`
          // replaces only null and undefined.
          const hasWon = winner === side;
          return (
            <View key={side} style={[styles.pill, hasWon && styles.winner]}>
              <Text
                text={`${side}: ${(side === 'A' ? scoreA : scoreB) ?? UNKNOWN}`}
                size="sm"
                weight={hasWon ? 'semibold' : 'regular'}
                style={hasWon && styles.won}
              />
            </View>
          );
        })}
      </View>
      {description ? <Text text={description} size="sm" variant="secondary" /> : null}
    </View>
  ));
};

/** The window for a stored comparison of two faces. */
export const ComparisonDetailModal = ({ item, ...rest }: DetailProps & { item: ComparisonHistoryItem }) => {
  const { t } = useI18n('face_skin_scanner');
  const stored = useStoredItem({ type: 'comparison', item }, () =>
    faceSkinScannerApiClient.getComparison({ comparisonId: item.id }),
  );
  // The history fields are partial in this type because the service's answer need not contain
  // them. The picture urls and the date may thus be undefined below, and the date line is left out
  // if no date can be formatted.
  const shown: CompareResult & Partial<ComparisonHistoryItem> = stored.data ?? item;
  const { faceA, faceB, comparison, breakdown, recommendations, conclusion } = shown;
  const { shareLink, isSharing } = useShareLink('comparison');
  const date = formatLongDate(shown.createdAt);

  const share = () => {
    // Reads the same data as the window, so once the full result has loaded the link carries its
    // scores. The id comes from the list's item, which is there from the start.
    const facts = { scoreA: faceA?.overallScore ?? UNKNOWN, scoreB: faceB?.overallScore ?? UNKNOWN };
    shareLink({ id: item.id, userId: rest.userId, facts });
  };

  // The lines under a face's label. With a score of 82 and an age the result is "82 / 100" and
  // then the age; without an age it is the score line alone. A missing face gives `UNKNOWN` in
  // place of the number.
  const factsOf = (face?: FaceResult) => {
    const age = face?.skinAge?.display;
    return [`${face?.overallScore || UNKNOWN} / 100`, ...(age ? [`${t('settings_age')}: ${age}`] : [])];
  };

  return (
    <DetailModal
      {...rest}
      type="comparison"
      title={t('skin_comparison')}
      isLoading={stored.isLoading}
      isSharing={isSharing}
      onShare={share}
    >
      {(enlarge) => (
        <>
          <SplitCard
            halves={[
              { label: t('face_a'), url: shown.faceAUrl, lines: factsOf(faceA) },
              { label: t('face_b'), url: shown.faceBUrl, lines: factsOf(faceB) },
            ]}
            hint={t('tap_to_enlarge')}
            onPress={enlarge}
          />
          <DetailText title={t('pk_results_summary')} text={comparison?.summary} />
          <FaceAnalysis title={t('pk_face_a_analysis')} face={faceA} />
          <FaceAnalysis title={t('pk_face_b_analysis')} face={faceB} />
          {breakdown?.length ? (
            <DetailSection title={t('pk_category_breakdown')}>
              <Breakdown rows={breakdown} />
            </DetailSection>
          ) : null}
          <Recommendations {...recommendations} />
          <DetailText title={t('pk_conclusion')} text={conclusion} />
          <Disclaimer text={t('pk_disclaimer')} />
          {date && <DateLine text={t('settings_compared_on', { date })} />}
        </>
      )}
    </DetailModal>
  );
};

const styles = StyleSheet.create({
  row: { gap: 8 },
  line: { paddingTop: 14, borderTopWidth: 1, borderTopColor: colors.faceSkinScannerCardBorder },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  attribute: { flex: 1 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.faceSkinScannerBlueLight,
  },
  won: { color: colors.faceSkinScannerBlue },
  pills: { flexDirection: 'row', gap: 8 },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: colors.faceSkinScannerCardBackgroundDark,
  },
  winner: { backgroundColor: colors.faceSkinScannerBlueLight },
});
