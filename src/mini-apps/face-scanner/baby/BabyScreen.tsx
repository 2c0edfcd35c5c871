/*
 * Shows the result of a baby prediction: a switch between boy and girl, the picture of the chosen
 * child, the parents' photos and the buttons to save, share or start again. The chosen gender and
 * the actions belong to the parent component; the only state here is the picture opened in the
 * lightbox. `isMade` decides whether a child counts as generated, for the check marks in the
 * switch as well as for the failure text. The tables and styles at the end are read at render
 * time, so they may follow the components that use them.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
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
import type { ScannerAnswer } from '../api/types';
import type { Side } from '../faces/useTwoFaces';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles } from '../features/sharedTransformStyles';
import { SaveShareActions } from '../generation/SaveShareActions';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { FaceSkinLightbox } from '../viewer/FaceSkinLightbox';

/**
 * These words are also the keys of the answer's `result` and of `LOOKS`, and parts of text keys
 * such as `baby_boy_short`. They have to agree in all of these places.
 */
type Gender = 'boy' | 'girl';

/**
 * Either child may be missing from the result, which `isMade` treats as an empty object.
 */
type Babies = ScannerAnswer<'babyGenerator'>['result'];

/** Whether the child was generated. Its picture may be missing all the same. */
const isMade = ({ success, imageBase64 }: NonNullable<Babies[Gender]> = {}) => success ?? Boolean(imageBase64);

type ToggleProps = {
  babies: Babies;
  gender: Gender;
  onSelect: (gender: Gender) => void;
};

/**
 * Works as a radio group without state of its own: a press reports the gender, and the mark moves
 * when the parent passes the new one. The check mark depends on `isMade` and not on the selection,
 * so a user sees whether the other child was generated before switching.
 */
const GenderToggle = ({ babies, gender, onSelect }: ToggleProps) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={sharedTransformStyles.toggle} role="radiogroup">
      {GENDERS.map((one) => {
        const isSelected = one === gender;
        // The color fills the selected part. On the other part it colors the check mark instead,
        // which turns light on the filled background.
        const { emoji, color } = LOOKS[one];
        return (
          <Pressable
            key={one}
            role="radio"
            aria-checked={isSelected}
            style={dimWhenPressed([
              sharedTransformStyles.togglePart,
              styles.gender,
              isSelected && { backgroundColor: color },
            ])}
            onPress={() => onSelect(one)}
          >
            <Text text={emoji} aria-hidden />
            <Text text={t(`baby_${one}_short`)} weight="semibold" variant={isSelected ? 'light' : 'secondary'} />
            {isMade(babies[one]) && (
              <Icon name="checkmarkCircleFilled" size={16} color={isSelected ? colors.iconLight : color} />
            )}
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * Draws the sum "parent + parent = child". The child is the emoji of the chosen gender, not the
 * generated picture, so this row looks complete even if the generation failed.
 */
const Family = ({ parents, gender }: { parents: Record<Side, string>; gender: Gender }) => {
  const { emoji, color } = LOOKS[gender];
  return (
    <View style={styles.family}>
      <Picture source={parents.A} fallback={null} style={styles.round} />
      <Text text="+" size="lg" weight="bold" style={styles.sign} />
      <Picture source={parents.B} fallback={null} style={styles.round} />
      <Text text="=" size="lg" weight="bold" style={styles.sign} />
      <View style={[styles.round, styles.child, { borderColor: color }]}>
        <Text text={emoji} size="xl" aria-hidden />
      </View>
    </View>
  );
};

/**
 * `onSave` and `onShare` can be called without a picture, because the buttons are disabled only
 * after a failure. The parent has to handle that case.
 */
type Props = {
  baby: ScannerAnswer<'babyGenerator'>;
  parents: Record<Side, string>;
  gender: Gender;
  isSaving: boolean;
  isSharing: boolean;
  onSelectGender: (gender: Gender) => void;
  onSave: () => void;
  onShare: () => void;
  onReset: () => void;
};

/** Shows the generated picture of a boy or a girl. */
export const BabyScreen = ({ baby, parents, gender, isSaving, isSharing, ...actions }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  // Holds the data URI shown in the lightbox. An empty string means that the lightbox is closed.
  const [viewed, setViewed] = useState('');
  const child = baby.result[gender];
  // `success` decides if it is present, even against the picture. Without it, the presence of
  // `imageBase64` decides, so a missing child gives `undefined ?? false` and counts as failed.
  const hasFailed = !isMade(child);
  // There are three outcomes. A generated child with data gets a data URI. With `success: true`
  // but no data this is empty, so the emoji appears without the failure text and the buttons stay
  // enabled. After a failure it is empty even if data came along, and the failure text is added.
  const picture = !hasFailed && child?.imageBase64 ? `data:image/png;base64,${child.imageBase64}` : '';
  const { emoji, frame } = LOOKS[gender];
  return (
    <>
      <StepPage>
        <View style={styles.head}>
          <Text text={emoji} style={styles.emoji} aria-hidden />
          <Heading text={t('baby_result_ready')} size="xxl" weight="bold" textAlign="center" />
          <Text text={t('baby_result_subtitle')} size="xl" textAlign="center" />
        </View>
        <GenderToggle babies={baby.result} gender={gender} onSelect={actions.onSelectGender} />
        <LinearGradient colors={frame} style={styles.frame}>
          <Pressable
            role={picture ? 'button' : undefined}
            aria-label={t(`baby_${gender}`)}
            disabled={!picture}
            style={dimWhenPressed(styles.picture)}
            onPress={() => setViewed(picture)}
          >
            {picture ? (
              <Picture source={picture} fallback={null} style={StyleSheet.absoluteFill} />
            ) : (
              <Text text={emoji} style={styles.largeEmoji} />
            )}
            {hasFailed && <Text text={t('baby_generation_failed_short')} />}
          </Pressable>
        </LinearGradient>
        <Family parents={parents} gender={gender} />
        <SaveShareActions
          isSaving={isSaving}
          isSharing={isSharing}
          disabled={hasFailed}
          onSave={actions.onSave}
          onShare={actions.onShare}
        />
        <StepButton text={t('baby_try_another')} icon="refresh" onPress={actions.onReset} />
        <Disclaimer text={baby.disclaimer || t('baby_disclaimer')} />
      </StepPage>
      <FaceSkinLightbox visible={Boolean(viewed)} imageUrl={viewed} featureType="baby" onClose={() => setViewed('')} />
    </>
  );
};

/**
 * Sets the order of the two parts in the switch.
 */
const GENDERS = ['boy', 'girl'] as const;

/**
 * `color` marks the switch and the child's border, while `frame` holds the gradient around the
 * large picture. `as const` keeps the exact values in the types.
 */
const LOOKS = {
  boy: { emoji: '👦🏻', color: colors.faceSkinScannerBabyBoy, frame: colors.gradientFaceSkinScannerBabyBoy },
  girl: { emoji: '👧🏻', color: colors.faceSkinScannerBabyGirl, frame: colors.gradientFaceSkinScannerBabyGirl },
} as const;

/**
 * Leaves a scaled 80 points of the screen's width for the frame and the margins. It is worked out
 * once, when the module loads, and not at each render.
 */
const PICTURE = DEVICE_WIDTH - moderateScale(80);
/**
 * The radius in `styles.round` is half of this, which makes the parents and the child circles of
 * one size.
 */
const ROUND = moderateScale(50);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: moderateScale(4) },
  emoji: { fontSize: moderateScale(48), lineHeight: moderateScale(60) },
  gender: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  frame: { alignSelf: 'center', padding: moderateScale(8), borderRadius: moderateScale(24) },
  picture: { ...disc(PICTURE, moderateScale(18)), overflow: 'hidden', backgroundColor: colors.fillLight },
  largeEmoji: { fontSize: moderateScale(96), lineHeight: moderateScale(120) },
  family: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: moderateScale(10) },
  round: { width: ROUND, height: ROUND, borderRadius: ROUND / 2 },
  child: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, backgroundColor: colors.fillLight },
  sign: { color: colors.faceSkinScannerBlue },
});
