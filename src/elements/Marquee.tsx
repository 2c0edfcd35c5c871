import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingView } from '@/platform/motion/LoopingView';
import { ScrollView } from './ScrollView';
import { useCanAnimate } from './useCanAnimate';

/** In points per second. */
const SPEED = 18;
/** Copies of the row, so that there is always more to scroll to. Screen readers get only the middle one. */
const COPIES = [0, 1, 2];

type Props = {
  /** A row that is wider than the screen. */
  children: ReactNode;
  /** Space between the end of the row and its beginning. */
  gap: number;
};

/** An endless row. It moves by itself, and can be scrolled both ways. */
export const Marquee = ({ children, gap }: Props) => {
  const strip = useRef<ScrollView>(null);
  const [round, setRound] = useState(0);
  const canAnimate = useCanAnimate();

  const measure = (width: number) => {
    setRound(width);
    strip.current?.scrollTo({ x: width / 2, animated: false });
  };
  /** Jumps by one row before the user reaches an end: the next copy looks the same. */
  const wrap = (x: number) => {
    if (x > round * 1.25) strip.current?.scrollTo({ x: x - round, animated: false });
    else if (x < round * 0.1) strip.current?.scrollTo({ x: x + round, animated: false });
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => round > 0 && wrap(nativeEvent.contentOffset.x)}
    >
      <LoopingView
        path={(progress) => ({ x: -progress * round })}
        duration={(round / SPEED) * 1000}
        isMoving={canAnimate && round > 0}
        style={styles.rows}
      >
        {COPIES.map((copy) => (
          <View
            key={copy}
            aria-hidden={copy !== 1}
            importantForAccessibility={copy === 1 ? 'auto' : 'no-hide-descendants'}
            style={[styles.rows, { paddingRight: gap }]}
            onLayout={copy === 0 ? ({ nativeEvent }) => measure(nativeEvent.layout.width) : undefined}
          >
            {children}
          </View>
        ))}
      </LoopingView>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ rows: { flexDirection: 'row' } });
