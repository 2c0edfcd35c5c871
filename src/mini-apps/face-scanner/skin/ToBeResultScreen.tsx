import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { Disclaimer } from '../features/Disclaimer';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { FaceSkinScannerImageComparisonModal } from './FaceSkinScannerImageComparisonModal';
import type { FutureSkin, Scan, SingleScanState } from './useSingleScanState';

type PairProps = { photo: string; picture: string; score?: number; onPress: () => void };

const Pair = ({ photo, picture, score, onPress }: PairProps) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <Pressable role="button" style={dimWhenPressed(styles.pair)} onPress={onPress}>
      <View style={styles.half}>
        <Picture source={photo} fallback={null} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={SHADE} style={styles.words}>
          <Text text={t('loading_now')} weight="semibold" variant="light" />
          <View style={[styles.badge, styles.score]}>
            <Text text={String(score || UNKNOWN)} weight="bold" variant="light" />
          </View>
        </LinearGradient>
      </View>
      <View style={[styles.half, styles.future]}>
        <Picture source={picture} fallback={null} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={SHADE} style={styles.words}>
          <Text text={t('loading_future')} weight="semibold" variant="light" />
          <LinearGradient colors={colors.gradientFaceSkinScannerPurple} style={styles.badge}>
            <Icon name="trend" size={16} variant="light" />
          </LinearGradient>
        </LinearGradient>
      </View>
      <View style={styles.seam} pointerEvents="none">
        <LinearGradient colors={colors.gradientFaceSkinScannerBlue} style={styles.arrow}>
          <Icon name="arrowRight" size={18} variant="light" />
        </LinearGradient>
        <Text text={t('tobe_timeframe')} size="sm" variant="light" style={styles.time} />
      </View>
      <View style={styles.hint} pointerEvents="none">
        <Text text={t('tobe_tap_compare')} size="sm" variant="light" />
      </View>
    </Pressable>
  );
};

type Props = { flow: SingleScanState; photo: string; scan: Scan; future: FutureSkin };

/** The user's photo beside the picture of what their skin may look like with good care. */
export const ToBeResultScreen = ({ flow, photo, scan, future }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const comparison = useRef<BottomSheetRef>(null);
  const { source } = future;
  const { improvements } = future.result;
  return (
    <>
      <StepPage>
        <View>
          <Heading text={t('tobe_result_title')} size="xxxl" weight="bold" textAlign="center" />
          <Text text={t('tobe_result_subtitle')} variant="secondary" textAlign="center" />
        </View>
        <Pair photo={photo} picture={source} score={scan.overallScore} onPress={() => comparison.current?.present()} />
        {improvements ? (
          <View style={styles.improvements}>
            <View style={styles.heading}>
              <Icon name="sparklesFilled" color={colors.faceSkinScannerPurple} />
              <Heading text={t('tobe_improvements_title')} style={styles.purple} size="base" />
            </View>
            <Text text={improvements} />
          </View>
        ) : null}
        <StepButton
          text={t('tobe_save_button')}
          icon="downloadOutline"
          loading={flow.isSaving}
          onPress={flow.saveFuture}
        />
        <StepButton text={t('share_button')} icon="share" variant="light_flat" onPress={flow.shareFuture} />
        <Pressable role="button" style={dimWhenPressed(styles.back)} onPress={flow.backToResults}>
          <Icon name="arrowLeft" size={16} />
          <Text text={t('tobe_back_to_results')} variant="secondary" />
        </Pressable>
        <Disclaimer text={future.disclaimer || t('tobe_disclaimer')} />
      </StepPage>
      <FaceSkinScannerImageComparisonModal ref={comparison} before={photo} after={source} score={scan.overallScore} />
    </>
  );
};

const SHADE = ['transparent', 'rgba(0, 0, 0, 0.7)'] as const;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', height: moderateScale(280), borderRadius: moderateScale(20), overflow: 'hidden' },
  half: { flex: 1 },
  future: { backgroundColor: colors.faceSkinScannerPurpleLight },
  words: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 6, padding: moderateScale(14) },
  badge: { paddingHorizontal: moderateScale(12), paddingVertical: 4, borderRadius: moderateScale(14) },
  score: { backgroundColor: colors.fillBrand },
  seam: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 4 },
  arrow: disc(moderateScale(40)),
  time: { textShadowColor: 'rgba(0, 0, 0, 0.6)', textShadowRadius: 4 },
  hint: {
    position: 'absolute',
    top: moderateScale(10),
    right: moderateScale(10),
    paddingHorizontal: moderateScale(10),
    paddingVertical: 4,
    borderRadius: moderateScale(14),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  improvements: {
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerPurpleLight,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  purple: { color: colors.faceSkinScannerPurple },
  back: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
});
