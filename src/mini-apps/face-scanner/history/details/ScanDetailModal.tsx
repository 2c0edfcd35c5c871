/*
 * Shows a stored skin analysis: the photo with the score on it, or a plain score card if there is
 * no photo, followed by the written findings and the scores by attribute. The list's item is used
 * until the full scan arrives, and also if the request fails. Sections without data are left out,
 * so a sparse item still gives a tidy window. Sharing sends a link with the score and skin age.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import type { AnalyzeScanResult, ScanHistoryItem } from '../../api/types';
import { Disclaimer } from '../../features/Disclaimer';
import { getScoreColor } from '../../features/scores';
import { useShareLink } from '../../useShareLink';
import { formatLongDate } from '../storedTime';
import { Advice } from './Advice';
import { AttributeRows } from './AttributeRows';
import { DetailModal, type DetailProps } from './DetailModal';
import { DateLine, DetailList, DetailSection, DetailText } from './DetailSection';
import { EnlargeHint } from './EnlargeHint';
import { useStoredItem } from './useStoredItem';

/**
 * The order of the children matters: the gradient comes after the picture and so darkens it behind
 * the light text, and the hint lies on top. The whole photo is the button.
 */
const Photo = ({ scan, url, onPress }: { scan: AnalyzeScanResult; url: string; onPress: () => void }) => {
  const { t } = useI18n('face_skin_scanner');
  const age = scan.skinAge?.display;
  return (
    <Pressable role="button" style={dimWhenPressed(styles.photo)} onPress={onPress}>
      <Picture source={url} fallback={null} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', 'transparent', colors.faceSkinScannerOverlayDark]} style={styles.shade}>
        <Text text={t('single_scan_overall_score')} variant="light" />
        <Text variant="light" size="xxxl" weight="bold">
          {`${scan.overallScore ?? UNKNOWN}/100`}
        </Text>
        {age && <Text text={t('single_scan_skin_age', { age })} variant="light" />}
      </LinearGradient>
      <EnlargeHint text={t('tap_to_enlarge')} />
    </Pressable>
  );
};

/**
 * Used in place of the photo. The colour needs a number, so a missing score is coloured like 0
 * while the text shows `UNKNOWN`.
 */
const Score = ({ scan }: { scan: AnalyzeScanResult }) => {
  const { t } = useI18n('face_skin_scanner');
  const age = scan.skinAge?.display;
  return (
    <View style={styles.score}>
      <Text
        text={`${scan.overallScore ?? UNKNOWN}/100`}
        size="xxxl"
        weight="bold"
        style={{ color: getScoreColor(scan.overallScore ?? 0) }}
      />
      {age && <Text text={t('single_scan_skin_age', { age })} variant="secondary" />}
    </View>
  );
};

/** The window for a stored skin analysis. */
export const ScanDetailModal = ({ item, ...rest }: DetailProps & { item: ScanHistoryItem }) => {
  const { t } = useI18n('face_skin_scanner');
  const stored = useStoredItem({ type: 'scan', item }, () => faceSkinScannerApiClient.getScan({ scanId: item.id }));
  // Fields of the history item are partial here, since the service's answer may lack them. That is
  // why the picture and the date are checked before use.
  const scan: AnalyzeScanResult & Partial<ScanHistoryItem> = stored.data ?? item;
  const { imageUrl, summary, highlights, lowlights, recommendations, attributes } = scan;
  const { shareLink, isSharing } = useShareLink('analysis');
  const date = formatLongDate(scan.createdAt);

  const share = () => {
    // A score of 0 is passed on as it is, because `??` replaces only null and undefined. For the
    // age, `||` also replaces an empty text.
    const facts = { score: scan.overallScore ?? UNKNOWN, skinAge: scan.skinAge?.display || UNKNOWN };
    shareLink({ id: item.id, userId: rest.userId, facts });
  };

  // Decides whether the section gets a heading, as `Advice` may render nothing. The value can be a
  // text or a length: with no urgent advice and two empty lists it is 0, with one lifestyle tip it
  // is 1. The ternary below keeps such a 0 from being rendered, which React Native doesn't allow
  // outside a text element.
  const hasAdvice =
    recommendations?.immediate || recommendations?.skincare?.length || recommendations?.lifestyle?.length;

  return (
    <DetailModal
      {...rest}
      type="scan"
      title={t('skin_analysis')}
      isLoading={stored.isLoading}
      isSharing={isSharing}
      onShare={share}
    >
      {(enlarge) => (
        <>
          {imageUrl ? <Photo scan={scan} url={imageUrl} onPress={() => enlarge(imageUrl)} /> : <Score scan={scan} />}
          <DetailText title={t('single_scan_summary')} text={summary} />
          <DetailList title={t('single_scan_highlights')} lines={highlights} />
          <DetailList title={t('single_scan_areas_improvement')} lines={lowlights} />
          {hasAdvice ? (
            <DetailSection title={t('single_scan_recommendations')}>
              <Advice {...recommendations} />
            </DetailSection>
          ) : null}
          {attributes && (
            <DetailSection title={t('single_scan_detailed_analysis')}>
              <AttributeRows attributes={attributes} />
            </DetailSection>
          )}
          <Disclaimer text={t('pk_disclaimer')} />
          {date && <DateLine text={t('settings_analyzed_on', { date })} />}
        </>
      )}
    </DetailModal>
  );
};

/**
 * The picture is positioned absolutely and adds no height, so `photo` needs a fixed one. Its
 * background shows until the picture has loaded. `shade` fills the photo and pushes the score to
 * the bottom, where the gradient is darkest.
 */
const styles = StyleSheet.create({
  photo: {
    height: moderateScale(320),
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.faceSkinScannerCardBorder,
  },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 2, padding: 16 },
  score: {
    alignItems: 'center',
    gap: 4,
    padding: 24,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.faceSkinScannerCardBorder,
    backgroundColor: colors.fillLight,
  },
});
