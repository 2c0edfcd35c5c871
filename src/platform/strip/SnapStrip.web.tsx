import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { SnapStripProps } from './types';

export const SnapStrip = <Item,>({
  data,
  keyOf,
  renderItem,
  interval,
  padding = 0,
  onSwipe,
  ref,
}: SnapStripProps<Item>) => {
  const strip = useRef<HTMLDivElement>(null);
  const isSwiped = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      isSwiped.current = false;
      strip.current?.scrollTo({ left: index * interval, behavior: 'smooth' });
    },
  }));

  const rest = useEffectEvent(() => {
    if (strip.current) onSwipe(Math.round(strip.current.scrollLeft / interval));
  });

  useEffect(() => {
    const element = strip.current;
    if (!element) return;
    const swipe = () => {
      isSwiped.current = true;
    };
    // Cards may contain such strips themselves, whose events arrive here too.
    const end = ({ target }: Event) => {
      if (isSwiped.current && target === element) rest();
      isSwiped.current = false;
    };
    // When a finger starts to scroll, the browser cancels its pointer.
    element.addEventListener('pointercancel', swipe);
    element.addEventListener('wheel', swipe, { passive: true });
    element.addEventListener('scrollend', end, true);
    return () => {
      element.removeEventListener('pointercancel', swipe);
      element.removeEventListener('wheel', swipe);
      element.removeEventListener('scrollend', end, true);
    };
  }, []);

  return (
    <div
      ref={strip}
      style={{
        display: 'flex',
        alignItems: 'flex-end',
        overflowX: data.length > 1 ? 'auto' : 'hidden',
        overflowY: 'hidden',
        paddingInline: padding,
        scrollPaddingInline: padding,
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
