import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { SnapStripProps } from './types';

/** Without a move for so long, the strip rests. */
const REST = 120;

export const SnapStrip = <Item,>({ data, keyOf, renderItem, interval, onSwipe, ref }: SnapStripProps<Item>) => {
  const strip = useRef<HTMLDivElement>(null);
  const isSwiped = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      isSwiped.current = false;
      strip.current?.scrollTo({ left: index * interval, behavior: 'smooth' });
    },
  }));

  const rest = useEffectEvent(() => {
    if (isSwiped.current && strip.current) onSwipe(Math.round(strip.current.scrollLeft / interval));
    isSwiped.current = false;
  });

  useEffect(() => {
    const element = strip.current;
    if (!element) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const swipe = () => {
      isSwiped.current = true;
    };
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(rest, REST);
    };
    const signs = ['pointerdown', 'touchstart', 'wheel'] as const;
    for (const sign of signs) element.addEventListener(sign, swipe, { passive: true });
    element.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      for (const sign of signs) element.removeEventListener(sign, swipe);
      element.removeEventListener('scroll', wait);
    };
  }, []);

  return (
    <div
      ref={strip}
      style={{
        display: 'flex',
        overflowX: data.length > 1 ? 'auto' : 'hidden',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
      }}
    >
      {data.map((item) => (
        <div key={keyOf(item)} style={{ flexShrink: 0, scrollSnapAlign: 'start' }}>
          {renderItem(item)}
        </div>
      ))}
    </div>
  );
};
