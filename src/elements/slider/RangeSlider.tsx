import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { sliderHandleProps, sliderTrackStyle } from '@/platform/sliders/sliders';
import { Icon } from '../Icon';
import { disc } from '../shapes';
import { colors } from '../theme';
import { SliderLabel } from './SliderLabel';
import { moveHandle, nearestHandle, type Scale, snap, stepOf } from './sliderValues';

type Props = {
  min: number;
  max: number;
  low: number;
  /** Left out for a slider with one handle. */
  high?: number;
  step?: Scale['step'];
  /** Names the value of each handle, for screen readers. */
  names: string[];
  /** Formats the value above a moving handle, and for screen readers. */
  format?: (value: number) => string;
  /** Colour of the handles and of the selected range. */
  color?: string;
  onChange: (low: number, high: number) => void;
};

/** A slider for one or two values. It works by touch, mouse, keyboard and screen reader. */
export const RangeSlider = ({
  min,
  max,
  low,
  high,
  step = 1,
  names,
  format = String,
  color = colors.fillBrand,
  onChange,
}: Props) => {
  const [width, setWidth] = useState(0);
  const [held, setHeld] = useState<number>();
  const grip = useRef<{ index?: number; value: number; pageX: number }>({ value: 0, pageX: 0 });

  const scale = { min, max, step };
  const values = high === undefined ? [low] : [low, high];
  const valuePerPoint = (max - min) / Math.max(width - HANDLE, 1);
  const shareOf = (value: number) => Math.min(Math.max((value - min) / (max - min || 1), 0), 1);
  const roomAround = (value: number) => {
    const left = HANDLE / 2 + shareOf(value) * (width - HANDLE);
    return { left, right: width - left };
  };

  const move = (index: number, value: number) => {
    const next = moveHandle(values, index, snap(value, scale));
    const [nextLow = min, nextHigh = nextLow] = next;
    if (next.some((moved, at) => moved !== values[at])) onChange(nextLow, nextHigh);
  };

  const take = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    const pressed = min + (locationX - HANDLE / 2) * valuePerPoint;
    const index = nearestHandle(pressed, values);
    const value = values[index] ?? min;
    // A press on a handle only takes hold of it; a press beside it moves the handle there.
    if (Math.abs(pressed - value) <= (HANDLE / 2) * valuePerPoint) {
      // If both handles are at the same place, the direction of the drag decides which one moves.
      grip.current = { index: low === high ? undefined : index, value, pageX };
      return true;
    }
    grip.current = { index, value: pressed, pageX };
    move(index, pressed);
    return true;
  };

  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const distance = pageX - grip.current.pageX;
    if (grip.current.index === undefined && distance === 0) return;
    const index = grip.current.index ?? (distance < 0 ? 0 : 1);
    grip.current.index = index;
    setHeld(index);
    move(index, grip.current.value + distance * valuePerPoint);
  };

  const release = () => setHeld(undefined);
  const from = values.length > 1 ? shareOf(low) : 0;
  const to = shareOf(high ?? low);

  return (
    <View
      pointerEvents="box-only"
      style={[styles.track, sliderTrackStyle]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={take}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={release}
      onResponderTerminationRequest={() => false}
    >
      <View style={styles.rail} />
      <View style={styles.lane}>
        <View
          style={[
            styles.selected,
            values.length === 1 && styles.fromEnd,
            { left: `${from * 100}%`, right: `${(1 - to) * 100}%`, backgroundColor: color },
          ]}
        />
        {values.map((value, index) => (
          <View
            key={index}
            role="slider"
            aria-label={names[index]}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={value}
            aria-valuetext={format(value)}
            {...sliderHandleProps((steps) => move(index, value + steps * stepOf(scale)))}
            style={[styles.handle, { left: `${shareOf(value) * 100}%`, borderColor: color }]}
          >
            <Icon name="rangeArrows" size={12} color={color} />
            {held === index && <SliderLabel text={format(value)} room={roomAround(value)} />}
          </View>
        ))}
      </View>
    </View>
  );
};

const HANDLE = 24;
/** Extra touch area above and below the handles. */
const ROOM = 10;

const styles = StyleSheet.create({
  track: { justifyContent: 'center', height: HANDLE + 2 * ROOM, marginVertical: -ROOM, userSelect: 'none' },
  rail: { height: 4, borderRadius: 8, backgroundColor: colors.fillQuinary },
  lane: { position: 'absolute', top: 0, bottom: 0, left: HANDLE / 2, right: HANDLE / 2, justifyContent: 'center' },
  selected: { position: 'absolute', height: 4, borderRadius: 4 },
  // With one handle the range starts at the rail's end, half a handle before the lane.
  fromEnd: { marginLeft: -HANDLE / 2 },
  handle: {
    ...disc(HANDLE),
    position: 'absolute',
    marginLeft: -HANDLE / 2,
    borderWidth: 1,
    backgroundColor: colors.fillLight,
  },
});
