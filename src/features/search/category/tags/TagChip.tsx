import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { hexToRgba, isHexColor } from '@/elements/colors/hexToRgba';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { pressedState } from '@/elements/pressedState';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { RecommendedPicture } from '../pictures/RecommendedPicture';
import { TAB_HEIGHT, TAG_HEIGHT, TAG_RADIUS, TAG_SLOT_HEIGHT, TAG_WIDTH } from './tagSizes';

const FALLBACK = '#01ae91';
const RECOMMENDED = '#00AF91';

const colorOf = (color: string | undefined) => (color && isHexColor(color) ? color : FALLBACK);

type Props = {
  text: string;
  color?: string;
  image?: string;
  /** The chip for no tag. It has a picture of its own. */
  isRecommended?: boolean;
  isChosen: boolean;
  /** In the strip, a tab connects the chosen chip with the list below. In the grid, the chip has a check mark. */
  place: 'strip' | 'grid';
  onPress: () => void;
};

export const TagChip = ({ text, color, image, isRecommended = false, isChosen, place, onPress }: Props) => {
  const isStrip = place === 'strip';
  const own = colorOf(color);
  return (
    <Pressable
      role="button"
      aria-label={text}
      {...pressedState(isChosen)}
      style={dimWhenPressed([styles.slot, isStrip && styles.stripSlot])}
      onPress={onPress}
    >
      {isStrip && isChosen && (
        <View style={styles.tab}>
          <Svg
            width={TAG_WIDTH}
            height={TAB_HEIGHT}
            viewBox="0 0 80 17"
            preserveAspectRatio="xMaxYMax slice"
            aria-hidden
          >
            <Path
              d="M0 0h80v.67C77 7 76 8.6 73.8 10.7 68 15 50 15.500 44 16.600 41 17.130 39 17.130 36 16.600 30 15.500 12 15 6.200 10.700 4 8.600 3 7 0 .67z"
              fill={isRecommended ? RECOMMENDED : hexToRgba(own)}
            />
          </Svg>
        </View>
      )}
      <View
        style={[
          styles.chip,
          isStrip ? styles.light : styles.pale,
          !isChosen && styles.lifted,
          isRecommended && styles.recommended,
        ]}
      >
        {isRecommended ? (
          <RecommendedPicture />
        ) : (
          <Picture source={image} fallback={null} style={StyleSheet.absoluteFill} />
        )}
        {!isRecommended && (
          <LinearGradient
            colors={[hexToRgba(own, 0.01), hexToRgba(own, 0.8), hexToRgba(own)]}
            pointerEvents="none"
            style={styles.band}
          />
        )}
        <Text
          text={text}
          size={isRecommended ? 'xxss' : 'xss'}
          weight="semibold"
          variant="light"
          numberOfLines={isRecommended ? 1 : 2}
          textAlign={isRecommended ? 'center' : 'left'}
          style={[styles.label, isRecommended && styles.wide]}
        />
        {!isStrip && isChosen && (
          <LinearGradient
            colors={[colors.gradientBrandEnd, colors.gradientBrandStart]}
            angle={90}
            pointerEvents="none"
            style={styles.check}
          >
            <Icon name="checkmark" size={9} variant="light" />
          </LinearGradient>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  slot: { width: TAG_WIDTH },
  stripSlot: { height: TAG_SLOT_HEIGHT },
  tab: { position: 'absolute', top: TAG_HEIGHT - 11, left: 0 },
  chip: { width: TAG_WIDTH, height: TAG_HEIGHT, borderRadius: TAG_RADIUS, overflow: 'hidden' },
  light: { backgroundColor: colors.fillLight },
  pale: { backgroundColor: colors.fillPrimary },
  lifted: softShadow(12, 1),
  recommended: { backgroundColor: RECOMMENDED },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: TAG_WIDTH / 1.8 },
  label: {
    position: 'absolute',
    left: 6,
    right: 6,
    bottom: 6,
    textShadowColor: 'rgba(0, 0, 0, 0.1)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 10,
  },
  wide: { left: 0, right: 0 },
  check: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 22,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
  },
});
