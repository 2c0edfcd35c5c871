import { type RefObject, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { CloseButton } from '@/elements/windows/CloseButton';
import { Disclaimer } from '../features/Disclaimer';

const IMAGE_SIZE = DEVICE_WIDTH - moderateScale(48);

type PicturesProps = { before: string; after: string; labels: { before: string; after: string } };

/** Two pictures on top of each other, divided by a line that follows the finger. */
const SlidingPictures = ({ before, after, labels }: PicturesProps) => {
  const [line, setLine] = useState(IMAGE_SIZE / 2);
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setLine(Math.min(IMAGE_SIZE, Math.max(0, nativeEvent.locationX)));
  return (
    <View
      style={styles.pictures}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
    >
      <View style={StyleSheet.absoluteFill} pointerEvents="none">
        <Picture source={after} fallback={null} alt={labels.after} style={styles.whole} />
        <View style={[styles.cut, { width: line }]}>
          <Picture source={before} fallback={null} alt={labels.before} style={styles.whole} />
        </View>
        <View style={[styles.line, { left: line - LINE / 2 }]}>
          <LinearGradient colors={colors.gradientFaceSkinScannerBlue} style={styles.grip}>
            <Icon name="code" variant="light" />
          </LinearGradient>
        </View>
        <View style={[styles.corner, styles.left]}>
          <Text text={labels.before} size="sm" variant="light" />
        </View>
        <View style={[styles.corner, styles.right]}>
          <Text text={labels.after} size="sm" variant="light" />
        </View>
      </View>
    </View>
  );
};

type Props = {
  before: string;
  after: string;
  score?: number;
  ref: RefObject<BottomSheetRef | null>;
};

/** Lets the user compare their photo with the picture of their future skin. */
export const FaceSkinScannerImageComparisonModal = ({ before, after, score, ref }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const bottom = useBottomPadding();
  const close = () => ref.current?.dismiss();
  const labels = {
    before: t('loading_now'),
    after: t('loading_future'),
  };
  return (
    <BottomSheet ref={ref} enableContentPanningGesture={false} backgroundStyle={styles.sheet}>
      <View style={[styles.content, bottom]}>
        <View style={styles.head}>
          <Heading text={t('comparison_title')} weight="bold" />
          <CloseButton onPress={close} />
        </View>
        <View style={styles.labels}>
          <View style={styles.label}>
            <Text text={labels.before} weight="semibold" />
            <View style={[styles.badge, styles.score]}>
              <Text text={String(score ?? UNKNOWN)} size="sm" weight="bold" variant="light" />
            </View>
          </View>
          <View style={styles.label}>
            <Text text={labels.after} weight="semibold" style={styles.after} />
            <LinearGradient colors={colors.gradientFaceSkinScannerPurple} style={styles.badge}>
              <Icon name="trend" size={14} variant="light" />
            </LinearGradient>
          </View>
        </View>
        <SlidingPictures before={before} after={after} labels={labels} />
        <Text text={t('comparison_instructions')} variant="secondary" textAlign="center" />
        <Disclaimer text={t('tobe_disclaimer')} />
      </View>
    </BottomSheet>
  );
};

const LINE = 3;

const styles = StyleSheet.create({
  // On small phones the content is higher.
  sheet: { minHeight: '85%' },
  content: { gap: moderateScale(12), paddingTop: moderateScale(24), paddingHorizontal: moderateScale(24) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12 },
  score: { backgroundColor: colors.faceSkinScannerPrimary },
  after: { color: colors.faceSkinScannerPrimary },
  pictures: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    borderRadius: moderateScale(16),
    overflow: 'hidden',
    backgroundColor: colors.borderDefault,
  },
  whole: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  cut: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden', backgroundColor: colors.borderDefault },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: LINE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.fillLight,
  },
  grip: disc(moderateScale(44)),
  corner: { position: 'absolute', top: moderateScale(10), paddingHorizontal: 10, paddingVertical: 4, borderRadius: 10 },
  left: { left: moderateScale(10), backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  right: { right: moderateScale(10), backgroundColor: 'rgba(139, 92, 246, 0.85)' },
});
