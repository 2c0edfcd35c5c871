/*
 * Draws the choices of a transform as a slider, as picture tiles or as word tiles, depending on
 * the config's `captureVariant`. The choice lives with the caller: it comes in as `choice`,
 * decides which tile is marked, and each press or slide hands a whole new value to `choose`. In
 * the bridal variant one string holds both role and style, so the role toggle and the tiles write
 * to the same value.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { RangeSlider } from '@/elements/slider/RangeSlider';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';
import { BRIDAL_GENDER_OPTIONS, bridalOptions, parseBridalOption } from './catalogue/bridalTransform';
import { AGE_SLIDER_CONFIG, getAgeEmoji } from './catalogue/futureSelf';
import type { Choice, TransformFeatureConfig, TransformOption } from './transformFeature';

type OptionProps = { option: TransformOption; isSelected: boolean; onPress: () => void };

/**
 * Gives `false` instead of a style when the option is not selected, which React Native accepts as
 * no style.
 */
const blueIf = (isSelected: boolean) => isSelected && { color: colors.faceSkinScannerBlue };

/** An option in words, perhaps with an emoji and a line of description. */
const WordOption = ({
  option,
  isSelected,
  onPress,
  variant,
}: OptionProps & { variant: 'styleOption' | 'petOption' | 'typeOption' }) => {
  const { i18n } = useI18n();
  const { emoji, labelKey, descriptionKey } = option;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      style={dimWhenPressed([styles[variant], isSelected && styles.selectedOption])}
      onPress={onPress}
    >
      {emoji && <Text text={emoji} size="xxl" style={variant === 'petOption' && styles.petEmoji} aria-hidden />}
      <Text text={i18n.t(labelKey)} weight="semibold" textAlign="center" style={blueIf(isSelected)} />
      {descriptionKey && <Text text={i18n.t(descriptionKey)} size="sm" textAlign="center" style={blueIf(isSelected)} />}
    </Pressable>
  );
};

/**
 * The order of the children matters: the gradient lies over the picture and under the words, so
 * that the light text stays readable. Each option shown this way needs an `image`, although the
 * type leaves it optional, because without one the source would end in "undefined".
 */
const PictureOption = ({ option, isSelected, onPress }: OptionProps) => {
  const { i18n } = useI18n();
  const { image, labelKey, descriptionKey } = option;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      style={dimWhenPressed([styles.pictureOption, isSelected && styles.selectedPicture])}
      onPress={onPress}
    >
      <Picture source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${image}`} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} style={StyleSheet.absoluteFill} />
      <View style={styles.pictureWords}>
        <Text text={i18n.t(labelKey)} weight="semibold" variant="light" />
        {descriptionKey && <Text text={i18n.t(descriptionKey)} size="sm" variant="light" />}
      </View>
    </Pressable>
  );
};

type Props = { config: TransformFeatureConfig; choice: Choice; choose: (choice: Choice) => void };

const AgeSlider = ({ choice, choose }: Omit<Props, 'config'>) => {
  const { t } = useI18n('face_skin_scanner');
  // `Choice` may be a string or a number, while the slider and the emoji need a number. A config
  // with the `ageSlider` variant must therefore have a numeric default, since a word would become
  // NaN.
  const age = Number(choice);
  // The same limits bound the slider and label its two ends, so a change in the catalogue keeps
  // both in step.
  const { min, max, step } = AGE_SLIDER_CONFIG;
  const years = t('years_old');
  return (
    <>
      <Text text={`${getAgeEmoji(age)} ${age} ${years}`} weight="bold" style={styles.age} />
      <RangeSlider
        min={min}
        max={max}
        step={step}
        low={age}
        names={[t('future_self_select')]}
        format={(value) => `${value} ${years}`}
        color={colors.faceSkinScannerBlue}
        onChange={choose}
      />
      <View style={styles.ageEnds}>
        <Text text={String(min)} size="sm" />
        <Text text={String(max)} size="sm" />
      </View>
    </>
  );
};

/** Switches between bride and groom, and resets the style to the default. */
const RoleToggle = ({ choice, choose }: Omit<Props, 'config'>) => {
  const { i18n } = useI18n();
  // The role is read from the choice and not stored apart, so toggle and tiles cannot disagree. A
  // press replaces the style too: "groom_korean" becomes "bride_western", not "bride_korean".
  const { gender } = parseBridalOption(choice);
  return (
    <View style={styles.toggle} role="radiogroup">
      {BRIDAL_GENDER_OPTIONS.map(({ value, labelKey }) => (
        <Pressable
          key={value}
          role="radio"
          aria-checked={value === gender}
          style={dimWhenPressed([styles.togglePart, value === gender && styles.selectedPart])}
          onPress={() => choose(`${value}_western`)}
        >
          <Text text={i18n.t(labelKey)} weight="semibold" variant={value === gender ? 'light' : 'primary'} />
        </Pressable>
      ))}
    </View>
  );
};

/**
 * List style and tile style of the variants shown in words. `as const` keeps the variant names
 * literal, as `WordOption` requires.
 */
const LAYOUTS = {
  styleGrid: { list: styles.options, variant: 'styleOption' },
  petTypeSelection: { list: styles.options, variant: 'petOption' },
  typeSelection: { list: styles.columns, variant: 'typeOption' },
} as const;

/**
 * Handles the slider and the picture tiles first and returns early, which leaves only the word
 * variants for the lookup at the end. A tile is marked when its value strictly equals the choice,
 * so values must be unique within the list and spelled exactly as in the default.
 */
const Options = ({ config, choice, choose }: Props) => {
  const { captureVariant } = config;
  if (captureVariant === 'ageSlider') return <AgeSlider choice={choice} choose={choose} />;

  if (captureVariant === 'styleImageGrid' || captureVariant === 'bridal') {
    // The bridal config lists the options of both roles, so the tiles are built anew for the
    // current role only. With "groom_korean" these are the six groom options, with the Korean one
    // marked.
    const options = captureVariant === 'bridal' ? bridalOptions(parseBridalOption(choice).gender) : config.options;
    return (
      <View style={styles.columns} role="radiogroup">
        {options.map((option) => (
          <PictureOption
            key={option.value}
            option={option}
            isSelected={option.value === choice}
            onPress={() => choose(option.value)}
          />
        ))}
      </View>
    );
  }

  // Only the three word variants can reach this line, and the compiler knows it. A new variant in
  // the union without a branch above or an entry in `LAYOUTS` would fail to compile here.
  const { list, variant } = LAYOUTS[captureVariant];
  return (
    <View style={list} role="radiogroup">
      {config.options.map((option) => (
        <WordOption
          key={option.value}
          option={option}
          variant={variant}
          isSelected={option.value === choice}
          onPress={() => choose(option.value)}
        />
      ))}
    </View>
  );
};

/** The options of a transform. `captureVariant` decides how they are shown. */
export const OptionControl = ({ config, choice, choose }: Props) => {
  const { i18n } = useI18n();
  return (
    <>
      {config.captureVariant === 'bridal' && <RoleToggle choice={choice} choose={choose} />}
      <View style={styles.card}>
        <Heading text={i18n.t(config.i18n.selectionTitle)} size="lg" textAlign="center" style={styles.cardTitle} />
        <Options config={config} choice={choice} choose={choose} />
      </View>
    </>
  );
};
