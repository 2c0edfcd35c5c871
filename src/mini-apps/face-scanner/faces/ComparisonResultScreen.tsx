/*
 * Lays out the comparison of two faces: the summary, a card for each face, their strong and weak
 * points, the scores by category, and the recommendations and conclusion. The answer arrives
 * complete through the props and nothing is stored here. Many of its fields may be missing, so the
 * parts either leave themselves out or show `UNKNOWN` in place of a value. The sides A and B tie
 * together the photos, labels, faces and winners, and must mean the same face in each.
 */
import { StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { CompareResult, FaceResult, ScannerAnswer } from '../api/types';
import { Disclaimer } from '../features/Disclaimer';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { DetailSection } from '../history/details/DetailSection';
import { Recommendations } from './Recommendations';
import type { Side } from './useTwoFaces';

/**
 * Sets the order of the cards. The letters are also compared with `comparison.winner`, so they
 * have to be the service's own.
 */
const SIDES = ['A', 'B'] as const;

/**
 * `face` is optional: the photo and label still appear if the answer has no scores for that side.
 */
type FaceCardProps = { photo: string; label: string; face?: FaceResult; hasWon: boolean };

/**
 * The scores use `??` and not `||`, so a score of 0 is shown as "0" and only a missing one as
 * `UNKNOWN`.
 */
const FaceCard = ({ photo, label, face, hasWon }: FaceCardProps) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={[styles.face, hasWon && styles.winner]}>
      <Picture source={photo} fallback={null} style={styles.photo} />
      <View style={styles.name}>
        <Text text={label} weight="semibold" />
        {hasWon && <Icon name="trophy" size={18} color={colors.faceSkinScannerAccent} />}
      </View>
      <Text text={String(face?.overallScore ?? UNKNOWN)} size="xxxl" weight="bold" />
      <Text
        text={t('single_scan_skin_age', { age: face?.skinAge?.display ?? UNKNOWN })}
        size="sm"
        variant="secondary"
        textAlign="center"
      />
    </View>
  );
};

/**
 * `kind` picks the whole look from `LOOKS`: icon, box and colors.
 */
type PointsProps = { title: string; lines?: readonly string[]; kind: 'good' | 'weak' };

/**
 * Without lines, the box still appears with its title, so the two columns of `FaceAnalysis` keep
 * their places. The index is the key because the lines are plain strings and two of them may be
 * equal.
 */
const Points = ({ title, lines = [], kind }: PointsProps) => {
  const { icon, box, titleColor, color } = LOOKS[kind];
  return (
    <View style={[styles.points, box]}>
      <Text text={title} weight="semibold" style={{ color: titleColor }} />
      {lines.map((line, index) => (
        <View key={index} style={styles.point}>
          <Icon name={icon} size={16} color={color} />
          <Text text={line} size="sm" style={[styles.pointText, { color }]} />
        </View>
      ))}
    </View>
  );
};

/**
 * Puts strong and weak points side by side. Both boxes have `flex: 1`, so they share the width
 * equally whatever the length of their texts.
 */
const FaceAnalysis = ({ title, face }: { title: string; face?: FaceResult }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={styles.section}>
      <Heading text={title} size="lg" />
      <View style={styles.row}>
        <Points title={t('pk_strengths')} lines={face?.highlights} kind="good" />
        <Points title={t('pk_improve')} lines={face?.lowlights} kind="weak" />
      </View>
    </View>
  );
};

/**
 * Returns the rows as a list without a view around them, so the spacing between them is left to
 * `DetailSection`.
 */
const Breakdown = ({ rows }: { rows: NonNullable<CompareResult['breakdown']> }) => {
  const { t } = useI18n('face_skin_scanner');
  // Each category has its own winner, so a face can lead here and still lose the comparison. If
  // `winner` is neither 'A' nor 'B', both scores stay in the plain style.
  const scoreOf = (score: number | undefined, hasWon: boolean) => (
    <Text
      text={String(score ?? UNKNOWN)}
      weight={hasWon ? 'bold' : 'medium'}
      style={{ color: hasWon ? colors.faceSkinScannerBlue : colors.periodTrackerTextSecondary }}
    />
  );
  // The line is drawn above each row but the first: three rows get two lines.
  return rows.map(({ attribute, description, scoreA, scoreB, winner }, index) => (
    <View key={index} style={[styles.category, index > 0 && styles.line]}>
      <View style={styles.pointText}>
        <Text text={attribute} weight="semibold" />
        <Text text={description} size="sm" variant="secondary" />
      </View>
      <View style={styles.scores}>
        {scoreOf(scoreA, winner === 'A')}
        <Text text={t('comparison_vs')} size="sm" variant="secondary" />
        {scoreOf(scoreB, winner === 'B')}
      </View>
    </View>
  ));
};

/**
 * `photos` come from the caller and not from the answer, so the caller must assign them to the
 * sides in the order in which they were compared.
 */
type Props = {
  photos: Record<Side, string>;
  compared: ScannerAnswer<'compare'>;
  isSharing: boolean;
  onShare: () => void;
};

/** The result of a comparison, from the summary down to the details. */
export const ComparisonResultScreen = ({ photos, compared, isSharing, onShare }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  // The optional parts below end in `: null` on purpose. With `&&`, an empty string or a length of
  // 0 would be rendered itself, and React Native fails on text outside a Text element.
  // `recommendations` may be undefined, as spreading that adds no props.
  const { faceA, faceB, comparison, breakdown, recommendations, conclusion } = compared.result;
  // Keyed by side, so that the loop over `SIDES` picks face, photo and label by the same letter.
  // If the winner is missing or some other value, neither card gets the trophy.
  const faces = { A: faceA, B: faceB };
  const labels = { A: t('face_a'), B: t('face_b') };
  return (
    <StepPage>
      {comparison?.summary ? (
        <LinearGradient colors={colors.gradientFaceSkinScannerBlue} style={styles.summary}>
          <Heading text={t('pk_results_summary')} weight="bold" variant="light" size="base" />
          <Text text={comparison.summary} variant="light" />
        </LinearGradient>
      ) : null}
      <View style={styles.row}>
        {SIDES.map((side) => (
          <FaceCard
            key={side}
            photo={photos[side]}
            label={labels[side]}
            face={faces[side]}
            hasWon={comparison?.winner === side}
          />
        ))}
      </View>
      <FaceAnalysis title={t('pk_face_a_analysis')} face={faceA} />
      <FaceAnalysis title={t('pk_face_b_analysis')} face={faceB} />
      {breakdown?.length ? (
        <DetailSection title={t('pk_category_breakdown')}>
          <Breakdown rows={breakdown} />
        </DetailSection>
      ) : null}
      <Recommendations {...recommendations} />
      {conclusion ? (
        <View style={styles.conclusion}>
          <Text text={conclusion} style={styles.italic} />
        </View>
      ) : null}
      <StepButton
        text={t(isSharing ? 'single_scan_generating_link' : 'single_scan_share_results')}
        icon="share"
        loading={isSharing}
        onPress={onShare}
      />
      <Disclaimer text={compared.disclaimer || t('pk_disclaimer')} />
    </StepPage>
  );
};

/**
 * `as const` keeps the icon names as exact strings. Without it they would widen to `string`, too
 * loose for a prop that takes only known names.
 */
const LOOKS = {
  good: {
    icon: 'checkmarkCircleFilled',
    box: {
      backgroundColor: colors.faceSkinScannerHighlightBackground,
      borderColor: colors.faceSkinScannerHighlightBorder,
    },
    titleColor: colors.faceSkinScannerHighlightTitle,
    color: colors.faceSkinScannerHighlightText,
  },
  weak: {
    icon: 'closeCircle',
    box: {
      backgroundColor: colors.faceSkinScannerDisclaimerBackground,
      borderColor: colors.faceSkinScannerDisclaimerBorder,
    },
    titleColor: colors.faceSkinScannerDisclaimerText,
    color: colors.faceSkinScannerDisclaimerText,
  },
} as const;

/**
 * Both cards have a border of the same width, and `winner` changes only its color, so the cards
 * stay equal in size. `pointText` lets a text take the space left beside an icon or the scores,
 * and wrap there.
 */
const styles = StyleSheet.create({
  summary: { gap: moderateScale(6), padding: moderateScale(16), borderRadius: moderateScale(16) },
  row: { flexDirection: 'row', gap: moderateScale(12) },
  section: { gap: moderateScale(10) },
  face: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(4),
    padding: moderateScale(10),
    borderWidth: 2,
    borderRadius: moderateScale(16),
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  winner: { borderColor: colors.faceSkinScannerBlue },
  photo: { width: '100%', aspectRatio: 1, borderRadius: moderateScale(12) },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  points: { flex: 1, gap: moderateScale(6), padding: moderateScale(12), borderWidth: 1, borderRadius: 12 },
  point: { flexDirection: 'row', gap: 6 },
  pointText: { flex: 1 },
  category: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  line: { paddingTop: moderateScale(14), borderTopWidth: 1, borderTopColor: colors.faceSkinScannerCardBorder },
  scores: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  conclusion: {
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerCardBackgroundDark,
  },
  italic: { fontStyle: 'italic' },
});
