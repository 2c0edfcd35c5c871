/*
 * Adds pull-to-refresh to a list in the browser. `followPulls` reports how far the finger has
 * moved, which places a circle over the list and, if it was far enough on release, calls
 * `onRefresh`. From then on the circle depends on the parent, which shows it by setting
 * `refreshing` and hides it by clearing it.
 */
import { cloneElement, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { followPulls } from './followPulls';
import { splitStyle } from './splitStyle';
import type { RefreshOptions } from './types';

type Props = RefreshOptions & {
  /** Set by the list, which renders itself inside of its `refreshControl`. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
};

/** The circle moves half as far as the finger. */
const FOLLOW = 0.5;
const ENOUGH = 64;
const SIZE = 40;

/**
 * Walks up from the touched element and stops before `end`. If anything on the way is scrolled
 * down, the gesture has to scroll it back up instead of starting a pull.
 */
const isScrolled = (target: EventTarget | null, end: Element) => {
  for (let node = target instanceof Element ? target : null; node && node !== end; node = node.parentElement) {
    if (node.scrollTop > 0) return true;
  }
  return false;
};

export const PullToRefresh = ({ refreshing, onRefresh, color, offset = 0, enabled = true, style, children }: Props) => {
  const area = useRef<View>(null);
  const [pulled, setPulled] = useState(0);

  // The listeners are attached once, on mount. As an effect event, this still sees the latest
  // `enabled` and `refreshing` when a touch begins.
  const mayBegin = useEffectEvent(
    (target: EventTarget | null, element: Element) => enabled && !refreshing && !isScrolled(target, element),
  );
  const release = useEffectEvent((distance: number) => {
    // 128 pixels of finger movement make 64 and refresh; 127 make 63.5 and don't.
    if (distance * FOLLOW >= ENOUGH) onRefresh();
  });

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    return followPulls(element, {
      mayBegin: (target) => mayBegin(target, element),
      // The circle stops at 80, which the finger reaches after 160 pixels. `onRelease` still gets
      // the full distance.
      onMove: (distance) => setPulled(Math.min(distance * FOLLOW, ENOUGH * 1.25)),
      onRelease: (distance) => release(distance),
    });
  }, []);

  // While refreshing, the circle's top edge is at 64 - 40 = 24 below `offset`. During a pull it
  // starts above the edge and comes down: at 20 it is at -20.
  const top = refreshing ? ENOUGH : pulled;
  // The wrapper takes the list's place in the layout, so it needs the margins and sizes, and the
  // list then fills it.
  const { place, looks } = splitStyle(style);
  return (
    <View ref={area} style={place}>
      {children && cloneElement(children, { style: [looks, styles.list] })}
      {top > 0 && (
        <View style={[styles.circle, { top: offset + top - SIZE }]} role="progressbar" aria-label="Refresh">
          <ActivityIndicator color={color} animating={refreshing || pulled >= ENOUGH} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  circle: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgb(22 25 26 / .25)',
  },
});
