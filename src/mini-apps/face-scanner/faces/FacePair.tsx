/*
 * Draws two photo slots with a sign between them and reports which slot was pressed. It holds no
 * state: the photos come in through the props, a press goes out through the callback with its
 * side, and a new photo shows up once the owner passes changed faces. Each slot is either an
 * invitation to add a photo or the photo itself under a dark veil with a check mark.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { Faces, Side } from './useTwoFaces';

type Props = {
  faces: Faces;
  labels: Record<Side, string>;
  /** Shown between the two photos, such as "VS". */
  sign: string;
  onPress: (side: Side) => void;
};

/** Two cards side by side. Pressing one adds or replaces its photo. */
export const FacePair = ({ faces, labels, sign, onPress }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  // A plain function that returns elements, not a component. A component defined here would be a
  // new type on each render, so React would remount both cards and their pictures.
  const cardOf = (side: Side) => {
    const photo = faces[side];
    // The label is set just for a filled card, which has no text of its own for a screen reader.
    // An empty card is read by its two texts.
    return (
      <Pressable
        role="button"
        aria-label={photo && labels[side]}
        style={dimWhenPressed([styles.card, photo && styles.filled])}
        onPress={() => onPress(side)}
      >
        {photo ? (
          <>
            <Picture source={photo} fallback={null} style={StyleSheet.absoluteFill} />
            <View style={[StyleSheet.absoluteFill, styles.veil]}>
              <Icon name="checkmarkCircleFilled" size={36} variant="light" />
            </View>
          </>
        ) : (
          <>
            <LinearGradient colors={colors.gradientFaceSkinScannerBlue} style={styles.badge}>
              <Icon name="personAdd" size={24} variant="light" />
            </LinearGradient>
            <Text text={labels[side]} weight="semibold" textAlign="center" />
            <Text text={t('tap_to_add')} size="sm" variant="secondary" textAlign="center" />
          </>
        )}
      </Pressable>
    );
  };
  return (
    <View style={styles.pair}>
      {cardOf('A')}
      <Text text={sign} size="xl" weight="bold" style={styles.sign} />
      {cardOf('B')}
    </View>
  );
};

/**
 * Both cards share the width that the sign leaves, and the ratio sets the height: 170 wide gives
 * 200 high. The hidden overflow clips the photo to the rounded corners.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  card: {
    flex: 1,
    aspectRatio: 0.85,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(6),
    padding: moderateScale(8),
    overflow: 'hidden',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: moderateScale(16),
    borderColor: colors.faceSkinScannerBlue,
    backgroundColor: colors.fillLight,
  },
  filled: { borderStyle: 'solid' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  badge: disc(moderateScale(52)),
  sign: { color: colors.faceSkinScannerBlue },
});
