import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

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
  /** The text is a customer's quote: draws quotation marks around it. */
  showQuotes?: boolean;
  /** The text fills the free space, which pushes `after` to the end. */
  spread?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One selling point in one line. */
export const BadgePill = ({
  text,
  look,
  soft = false,
  before,
  after,
  showQuotes = false,
  spread = false,
  style,
}: Props) => {
  const { gradient, text: textVariant } = LOOKS[look];
  const mark = (place: { left?: number; right?: number }) => (
    <Text text="“" size="xs" variant={textVariant} aria-hidden style={[styles.mark, place]} />
  );
  return (
    <View style={[styles.pill, style]}>
      <LinearGradient colors={gradient} angle={90} style={[styles.colours, soft && styles.soft]} />
      {before}
      <View style={[styles.text, spread && styles.spread]}>
        {showQuotes && mark({ left: -6 })}
        <Text text={text} size="xs" variant={textVariant} numberOfLines={1} />
        {showQuotes && mark({ right: -8 })}
      </View>
      {after}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 24,
    paddingLeft: 7,
    paddingRight: 8,
    borderRadius: 50,
    overflow: 'hidden',
  },
  text: { flexShrink: 1 },
  // Otherwise a browser draws the gradient over the badge's picture.
  colours: { ...StyleSheet.absoluteFill, zIndex: -1 },
  soft: { opacity: 0.7 },
  spread: { flexGrow: 1 },
  mark: { position: 'absolute', top: -2 },
});
