import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/platform/motion/nativeDriver';
import {
  BestCommentBadge,
  CouponBadge,
  CouponLargeBadge,
  FreebieBadge,
  TopLargeProductBadge,
  TopProductBadge,
} from './badges';

export const PRODUCT_FEATURE_CAROUSEL_HEIGHT = 24;
export const PRODUCT_FEATURE_CAROUSEL_HEIGHT_LARGE = 29;

const REST = 2500;
const STEP = 800;

type Points = {
  /** The package's place in a top list. */
  topProduct?: number | null;
  coupon?: string | null;
  review?: string | null;
  freebie?: string | null;
  labels?: { text: string }[];
};

type Props = Points & {
  variant?: 'base' | 'large';
  /** Badges as wide as the ticker, not as their text. */
  fullWidth?: boolean;
  width?: number;
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
};

const badgesOf = ({ topProduct, coupon, review, freebie, labels = [] }: Points, isLarge: boolean): ReactElement[] => {
  const TopProduct = isLarge ? TopLargeProductBadge : TopProductBadge;
  const Coupon = isLarge ? CouponLargeBadge : CouponBadge;
  const comment = isLarge ? 'secondary' : 'primary';
  return [
    topProduct && <TopProduct key="top" position={topProduct} />,
    coupon && <Coupon key="coupon" text={coupon} />,
    review && <BestCommentBadge key="review" text={review} variant={comment} showQuotes={false} />,
    freebie && <FreebieBadge key="freebie" text={freebie} variant={isLarge ? 'transparent' : 'base'} />,
    ...labels.map(
      ({ text }, index) => text && <BestCommentBadge key={`label ${index}`} text={text} variant={comment} />,
    ),
  ].filter((badge): badge is ReactElement => Boolean(badge));
};

/** Moves on by one line after each rest; the first badge stands once more after the last, to begin anew unnoticed. */
const useTicking = (count: number, height: number, isOn: boolean) => {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    shift.setValue(0);
    if (!isOn || count < 2) return;
    const steps = Array.from({ length: count }, (_, index) =>
      Animated.timing(shift, {
        toValue: -(index + 1) * height,
        delay: REST,
        duration: STEP,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: USE_NATIVE_DRIVER,
      }),
    );
    const ticking = Animated.loop(Animated.sequence(steps));
    ticking.start();
    return () => ticking.stop();
  }, [shift, count, height, isOn]);
  return shift;
};

/** A package's selling points, one at a time. Presses go to the card beneath. */
export const BadgesCarousel = ({
  variant = 'base',
  fullWidth = false,
  width,
  autoPlay = true,
  style,
  ...points
}: Props) => {
  const isLarge = variant === 'large';
  const height = isLarge ? PRODUCT_FEATURE_CAROUSEL_HEIGHT_LARGE : PRODUCT_FEATURE_CAROUSEL_HEIGHT;
  const badges = badgesOf(points, isLarge);
  const shift = useTicking(badges.length, height, autoPlay);
  const [first] = badges;
  if (!first) return null;

  const cell = (badge: ReactElement, key: string | null) => (
    <View key={key} style={[{ height }, !fullWidth && styles.narrow]}>
      {badge}
    </View>
  );
  return (
    <View style={[styles.window, { height, width }, style]}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        {badges.map((badge) => cell(badge, badge.key))}
        {badges.length > 1 && cell(first, 'again')}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  narrow: { alignItems: 'flex-start' },
});
