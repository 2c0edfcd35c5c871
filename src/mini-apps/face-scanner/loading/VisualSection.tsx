import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BEAM_HEIGHT, ScanBeam } from '../ScanBeam';
import type { LoadingFeatureConfig } from './stages';

type PhotoProps = { uri?: string; label: TextKey; side: number; hasBeam?: boolean };

/** The user's photo, or a placeholder for a picture that isn't finished yet. */
const Photo = ({ uri, label, side, hasBeam }: PhotoProps) => {
  const { i18n } = useI18n();
  const size = { width: side, height: side };
  return (
    <View style={styles.labelled}>
      {uri ? (
        <View style={[styles.photo, size]}>
          <Picture source={uri} fallback={null} style={StyleSheet.absoluteFill} />
          {hasBeam && <ScanBeam from={-BEAM_HEIGHT} to={side - BEAM_HEIGHT + 10} duration={5000} />}
        </View>
      ) : (
        <View style={[styles.photo, styles.unknown, size]}>
          <Text text="?" weight="bold" style={styles.question} />
        </View>
      )}
      <Text text={i18n.t(label)} weight="medium" style={styles.label} />
    </View>
  );
};

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const LARGE = moderateScale(120);
const SMALL = moderateScale(100);

type Props = { waiting: LoadingFeatureConfig; photos: readonly string[] };

/** The user's photos, and placeholders for the results. */
export const VisualSection = ({ waiting, photos: [first, second] }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const { now, future, showScanAnimation, layout } = waiting;

  if (layout === 'versus') {
    return (
      <Row>
        <Photo uri={first} label="face_skin_scanner.face_a" side={SMALL} hasBeam />
        <Text text={t('comparison_vs')} weight="semibold" />
        <Photo uri={second} label="face_skin_scanner.face_b" side={SMALL} hasBeam />
      </Row>
    );
  }

  if (layout === 'family') {
    return (
      <View style={styles.family}>
        <Row>
          <Photo uri={first} label="face_skin_scanner.mom" side={SMALL} />
          <Icon name="addOutline" size={24} color={colors.faceSkinScannerTextMuted} />
          <Photo uri={second} label="face_skin_scanner.dad" side={SMALL} />
        </Row>
        <Icon name="arrowBottom" size={18} color={colors.faceSkinScannerTextMuted} />
        <Row>
          <Photo label="face_skin_scanner.baby_boy" side={SMALL} />
          <Photo label="face_skin_scanner.baby_girl" side={SMALL} />
        </Row>
      </View>
    );
  }

  return (
    <Row>
      <Photo uri={first} label={`face_skin_scanner.${now}`} side={LARGE} hasBeam={showScanAnimation} />
      <LinearGradient colors={colors.gradientFaceSkinScannerBlue} style={styles.badge}>
        <Icon name="arrowRight" size={16} variant="light" />
      </LinearGradient>
      <Photo label={`face_skin_scanner.${future}`} side={LARGE} />
    </Row>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: moderateScale(12) },
  family: { alignItems: 'center', gap: moderateScale(10) },
  labelled: { alignItems: 'center', gap: moderateScale(8) },
  label: { fontSize: moderateScale(13), lineHeight: moderateScale(20) },
  photo: { overflow: 'hidden', borderRadius: moderateScale(16), backgroundColor: colors.borderDefault },
  unknown: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.glassLight,
    backgroundColor: colors.faceSkinScannerFuturePlaceholder,
  },
  question: { fontSize: moderateScale(40), lineHeight: moderateScale(56), color: colors.glassLight },
  badge: disc(moderateScale(44)),
});
