import { Pressable, StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { Advice } from '../history/details/Advice';
import { AttributeRows } from '../history/details/AttributeRows';
import { Bullets, DetailList, DetailSection, DetailText } from '../history/details/DetailSection';
import { ScannerPicture } from '../ScannerPicture';
import { FuturePreview } from './FuturePreview';
import type { Scan, SingleScanState } from './useSingleScanState';

const Hero = ({ photo, scan }: { photo: string; scan: Scan }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={styles.hero}>
      <Picture source={photo} fallback={null} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} style={styles.score}>
        <Text text={t('single_scan_overall_score')} variant="light" />
        <Text text={`${scan.overallScore ?? UNKNOWN} / 100`} size="xxl" weight="bold" variant="light" />
        <Text text={t('single_scan_skin_age', { age: scan.skinAge?.display ?? UNKNOWN })} variant="light" />
      </LinearGradient>
    </View>
  );
};

const FutureSkinCard = ({ onPress }: { onPress: () => void }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <Pressable role="button" style={dimWhenPressed()} onPress={onPress}>
      <LinearGradient colors={colors.gradientFaceSkinScannerPurple} angle={135} style={styles.offer}>
        <View style={styles.background}>
          <ScannerPicture file="ai-atom.png" size={moderateScale(36)} />
        </View>
        <View style={styles.words}>
          <Text text={t('tobe_cta_title')} weight="semibold" variant="light" />
          <Text text={t('tobe_cta_subtitle')} size="sm" variant="light" />
        </View>
        <Icon name="arrowRight" size={18} variant="light" />
      </LinearGradient>
    </Pressable>
  );
};

type Props = { flow: SingleScanState; photo: string; scan: Scan };

const Recommendations = ({ flow, photo, scan }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const { professional } = scan.recommendations ?? {};
  return (
    <DetailSection title={t('single_scan_recommendations')}>
      <Advice {...scan.recommendations} />
      {professional ? (
        <View style={styles.advice}>
          <Text text={professional} style={styles.italic} />
        </View>
      ) : null}
      <View style={styles.prompt}>
        <FuturePreview photo={photo} />
        <Button
          text={t('future_skin_generate_button')}
          before={<Icon name="sparklesFilled" variant="brand" />}
          variant="brand_flat"
          size="lg"
          loading={flow.generation.isAsking}
          disabled={flow.generation.isAsking}
          onPress={flow.imagineFuture}
        />
      </View>
    </DetailSection>
  );
};

/** The result of a skin analysis, from the score down to every attribute. */
export const ResultsScreen = ({ flow, photo, scan }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const { summary, highlights, lowlights = [], attributes } = scan;
  const { generation, isSharing, imagineFuture, shareResults } = flow;
  return (
    <StepPage hero={<Hero photo={photo} scan={scan} />}>
      {lowlights.length > 0 && <FutureSkinCard onPress={imagineFuture} />}
      <DetailText title={t('single_scan_summary')} text={summary} />
      <DetailSection title={t('single_scan_highlights')}>
        <Bullets lines={highlights} />
      </DetailSection>
      <DetailList title={t('single_scan_areas_improvement')} lines={lowlights} />
      <Recommendations flow={flow} photo={photo} scan={scan} />
      {attributes && (
        <DetailSection title={t('single_scan_detailed_analysis')}>
          <AttributeRows attributes={attributes} />
        </DetailSection>
      )}
      <FuturePreview photo={photo} />
      <StepButton
        text={t('future_skin_generate_button')}
        icon="sparklesFilled"
        loading={generation.isAsking}
        onPress={imagineFuture}
      />
      <StepButton
        text={t(isSharing ? 'single_scan_generating_link' : 'single_scan_share_results')}
        icon="share"
        variant="light_flat"
        disabled={isSharing}
        onPress={shareResults}
      />
      <Disclaimer text={t('disclaimer')} />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  hero: { height: moderateScale(380), backgroundColor: colors.faceSkinScannerCardBorder },
  score: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 2, padding: moderateScale(20) },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
  },
  background: { ...disc(moderateScale(48)), backgroundColor: colors.fillLight },
  words: { flex: 1, gap: 2 },
  advice: {
    padding: moderateScale(12),
    borderRadius: moderateScale(12),
    backgroundColor: colors.faceSkinScannerAdviceBg,
  },
  italic: { fontStyle: 'italic' },
  prompt: {
    gap: moderateScale(14),
    paddingTop: moderateScale(14),
    borderTopWidth: 1,
    borderTopColor: colors.faceSkinScannerCardBorder,
  },
});
