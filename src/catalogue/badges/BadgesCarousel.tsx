import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { SlidingView } from '@/platform/motion/SlidingView';
import { listBadges, type SellingPoints } from './listBadges';
import { SellingPointBadge } from './SellingPointBadge';

const BADGE_SHOWN_MS = 2500;
const SLIDE_MS = 800;

type Props = SellingPoints & {
  variant?: 'base' | 'large';
  /** Badges are as wide as the carousel, not as their text. */
  fullWidth?: boolean;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

/** The index of the visible badge. The first is repeated after the last, where the carousel jumps back unnoticed. */
const useTicking = (count: number) => {
  const [line, setLine] = useState(0);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (count < 2) return setLine(0);
    if (!isInFront) return;
    const isRoundDone = line >= count;
    const rest = line === 0 ? BADGE_SHOWN_MS : isRoundDone ? SLIDE_MS : SLIDE_MS + BADGE_SHOWN_MS;
    const timer = setTimeout(() => setLine(isRoundDone ? 0 : line + 1), rest);
    return () => clearTimeout(timer);
  }, [line, count, isInFront]);
  // The list may have become shorter.
  return Math.min(line, count);
};

/** Shows a package's selling points in turn. Pauses while another page covers it. Presses go through to the card. */
export const BadgesCarousel = ({ variant = 'base', fullWidth = false, width, style, ...points }: Props) => {
  const isLarge = variant === 'large';
  const height = isLarge ? 29 : 24;
  const badges = listBadges(points);
  const line = useTicking(badges.length);
  const [first] = badges;
  if (!first) return null;

  const look: ViewStyle = { height, maxWidth: '100%', alignSelf: fullWidth ? 'stretch' : 'flex-start' };
  return (
    <View style={[styles.window, { height, width }, style]}>
      <SlidingView shift={-line * height} duration={line === 0 ? 0 : SLIDE_MS}>
        {badges.map((badge, index) => (
          <SellingPointBadge key={index} badge={badge} isLarge={isLarge} style={look} />
        ))}
        {badges.length > 1 && <SellingPointBadge badge={first} isLarge={isLarge} style={look} />}
      </SlidingView>
    </View>
  );
};

const styles = StyleSheet.create({ window: { overflow: 'hidden', pointerEvents: 'none' } });
