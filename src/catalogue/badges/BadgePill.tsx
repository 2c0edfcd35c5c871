import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { badgePillStyles } from './badgePillStyles';

const colors = LightTheme.colors;

const LOOKS = {
  topProduct: {
    gradient: [colors.gradientBadgeTopProductStart, colors.gradientBadgeTopProductEnd],
    text: 'attention',
  },
  topBrand: { gradient: [colors.gradientBadgeTopBrandStart, colors.gradientBadgeTopBrandEnd], text: 'brand' },
  coupon: { gradient: [colors.gradientBadgeCouponStart, colors.gradientBadgeCouponEnd], text: 'error' },
  comment: {
    gradient: [colors.gradientBadgeBestCommentStart, colors.gradientBadgeBestCommentEnd],
    text: 'attention',
  },
} as const;

type Props = {
  text: string;
  look: keyof typeof LOOKS;
  /** Softer colours, for the large badges. */
  soft?: boolean;
  before?: ReactNode;
  after?: ReactNode;
  /** The text takes the room that is left, so that what comes after it stands at the end. */
  spread?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One selling point in one line. */
export const BadgePill = ({ text, look, soft = false, before, after, spread = false, style }: Props) => {
  const { gradient, text: textVariant } = LOOKS[look];
  return (
    <View style={[badgePillStyles.pill, style]}>
      <LinearGradient colors={gradient} useAngle angle={90} style={[styles.colours, soft && styles.soft]} />
      {before}
      <Text
        text={text}
        size="xs"
        variant={textVariant}
        numberOfLines={1}
        style={[badgePillStyles.text, spread && styles.spread]}
      />
      {after}
    </View>
  );
};

const styles = StyleSheet.create({
  // In a browser a drawing would lie under it otherwise.
  colours: { ...StyleSheet.absoluteFill, zIndex: -1 },
  soft: { opacity: 0.7 },
  spread: { flexGrow: 1 },
});
