import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { badgePillStyles } from './badgePillStyles';

const colors = LightTheme.colors;

const GRADIENTS = {
  topProduct: [colors.gradientBadgeTopProductStart, colors.gradientBadgeTopProductEnd],
  topBrand: [colors.gradientBadgeTopBrandStart, colors.gradientBadgeTopBrandEnd],
  coupon: [colors.gradientBadgeCouponStart, colors.gradientBadgeCouponEnd],
  comment: [colors.gradientBadgeBestCommentStart, colors.gradientBadgeBestCommentEnd],
};

type Props = {
  text: string;
  color: keyof typeof GRADIENTS;
  textVariant: string;
  /** "large" is a softer box for the feed's cards. */
  size?: 'base' | 'large';
  before?: ReactNode;
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** One selling point in one line. */
export const BadgePill = ({ text, color, textVariant, size = 'base', before, after, style }: Props) => {
  const isLarge = size === 'large';
  const gradient = GRADIENTS[color];
  return (
    <View style={[isLarge ? badgePillStyles.large : badgePillStyles.pill, style]}>
      <LinearGradient
        colors={[gradient[0] ?? '', gradient[1] ?? '']}
        useAngle
        angle={90}
        style={[StyleSheet.absoluteFill, isLarge && styles.soft]}
      />
      {before && <View>{before}</View>}
      <Text text={text} size="xs" variant={textVariant} numberOfLines={1} style={badgePillStyles.text} />
      {after}
    </View>
  );
};

const styles = StyleSheet.create({ soft: { opacity: 0.7 } });
