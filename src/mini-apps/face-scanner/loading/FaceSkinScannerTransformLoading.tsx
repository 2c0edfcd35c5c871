import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { LinearGradient } from '@/elements/LinearGradient';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { type LoadingFeatureConfig, stageAt } from './stages';
import { VisualSection } from './VisualSection';

type Props = {
  waiting: LoadingFeatureConfig;
  /** In percent. */
  progress: number;
  photos: readonly string[];
};

/** The page that is shown during a generation. The user can only wait, or leave. */
export const FaceSkinScannerTransformLoading = ({ waiting, progress, photos }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const percent = Math.round(progress);
  const time = t(waiting.time);
  return (
    <SafeAreaViewFixed edges={['top', 'bottom', 'left', 'right']} style={styles.page}>
      <View style={styles.column}>
        <VisualSection waiting={waiting} photos={photos} />
        <View style={styles.words}>
          <Text text={t(waiting.title)} size="lg" weight="bold" textAlign="center" />
          <Text text={t(stageAt(waiting, percent))} textAlign="center" />
        </View>
        <View style={styles.progress} role="progressbar" aria-valuenow={percent} aria-valuemin={0} aria-valuemax={100}>
          <View style={styles.track}>
            <LinearGradient
              colors={colors.gradientFaceSkinScannerBlue}
              angle={90}
              style={[styles.fill, { width: `${percent}%` }]}
            />
          </View>
          <Text text={`${percent}%`} weight="semibold" textAlign="center" style={styles.percent} />
        </View>
        <Disclaimer text={t('loading_disclaimer', { time })} />
      </View>
    </SafeAreaViewFixed>
  );
};

const TRACK = moderateScale(14);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  column: { flex: 1, justifyContent: 'center', gap: moderateScale(24), marginHorizontal: moderateScale(24) },
  words: { gap: moderateScale(8) },
  progress: { gap: moderateScale(8) },
  track: { height: TRACK, borderRadius: TRACK / 2, overflow: 'hidden', backgroundColor: colors.borderDefault },
  fill: { height: TRACK, borderRadius: TRACK / 2 },
  percent: { color: colors.faceSkinScannerBlue },
});
