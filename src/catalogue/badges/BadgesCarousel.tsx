import { useEffect, useState } from 'react';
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
import { type Badge, listBadges, type SellingPoints } from './listBadges';

export const PRODUCT_FEATURE_CAROUSEL_HEIGHT = 24;
export const PRODUCT_FEATURE_CAROUSEL_HEIGHT_LARGE = 29;

const REST = 2500;
const STEP = 800;

type Props = SellingPoints & {
  variant?: 'base' | 'large';
  /** Badges as wide as the ticker, not as their text. */
  fullWidth?: boolean;
  width?: number;
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
};

type LineProps = { badge: Badge; isLarge: boolean; style: ViewStyle };

const Line = ({ badge, isLarge, style }: LineProps) => {
  if (badge.kind === 'topProduct') {
    const TopProduct = isLarge ? TopLargeProductBadge : TopProductBadge;
    return <TopProduct position={badge.position} style={style} />;
  }
  const { kind, text } = badge;
  if (kind === 'coupon') {
    const Coupon = isLarge ? CouponLargeBadge : CouponBadge;
    return <Coupon text={text} style={style} />;
  }
  if (kind === 'freebie') return <FreebieBadge text={text} variant={isLarge ? 'transparent' : 'base'} style={style} />;
  const comment = isLarge ? 'secondary' : 'primary';
  return <BestCommentBadge text={text} variant={comment} showQuotes={kind === 'label'} style={style} />;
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
  const badges = listBadges(points);
  const shift = useTicking(badges.length, height, autoPlay);
  const [first] = badges;
  if (!first) return null;

  const line: ViewStyle = { height, alignSelf: fullWidth ? 'stretch' : 'flex-start' };
  return (
    <View style={[styles.window, { height, width }, style]}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        {badges.map((badge, index) => (
          <Line key={index} badge={badge} isLarge={isLarge} style={line} />
        ))}
        {badges.length > 1 && <Line badge={first} isLarge={isLarge} style={line} />}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ window: { overflow: 'hidden', pointerEvents: 'none' } });
