import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Pressable, StyleSheet } from 'react-native';
import { haptics } from '../../haptics';
import { ScrollView } from '../../ScrollView';
import { Text } from '../../Text';

export const WHEEL_ROW = 40;
/** Visible rows above and below the chosen one. */
export const WHEEL_SIDES = 2;

const SETTLE_DELAY_MS = 120;

type Option = { value: number; label: string };

type Props = {
  label: string;
  options: Option[];
  value: number;
  /** Nothing is chosen yet: `value` is only where the wheel starts. */
  isUnset?: boolean;
  onChange: (value: number) => void;
  flex?: number;
};

/** A wheel that snaps to a row. Rows can also be pressed. */
export const WheelColumn = ({ label, options, value, isUnset = false, onChange, flex = 1 }: Props) => {
  const list = useRef<ScrollView>(null);
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const chosen = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );

  const [turns, setTurns] = useState(0);
  // Also after a turn that didn't change the value, because the date was out of range: the wheel has to go back.
  useEffect(() => {
    list.current?.scrollTo({ y: chosen * WHEEL_ROW, animated: false });
  }, [chosen, options.length, turns]);
  useEffect(() => () => clearTimeout(settleTimer.current), []);

  const settle = (offset: number) => {
    const option = options[Math.max(0, Math.min(options.length - 1, Math.round(offset / WHEEL_ROW)))];
    if (!option) return;
    if (option.value === value) list.current?.scrollTo({ y: chosen * WHEEL_ROW, animated: true });
    else {
      haptics.selectionChange();
      onChange(option.value);
      setTurns((count) => count + 1);
    }
  };
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    clearTimeout(settleTimer.current);
    if (Math.abs(y - chosen * WHEEL_ROW) > 1) settleTimer.current = setTimeout(() => settle(y), SETTLE_DELAY_MS);
  };

  return (
    <ScrollView
      ref={list}
      role="radiogroup"
      aria-label={label}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={[styles.column, { flex }]}
      contentContainerStyle={styles.rows}
    >
      {options.map((option, index) => (
        <Pressable
          key={option.value}
          role="radio"
          aria-checked={index === chosen && !isUnset}
          style={styles.row}
          onPress={() => onChange(option.value)}
        >
          <Text
            text={option.label}
            size="lg"
            weight={index === chosen && !isUnset ? 'semibold' : 'regular'}
            variant={index !== chosen ? 'quinary' : isUnset ? 'secondary' : 'primary'}
            numberOfLines={1}
            textAlign="center"
          />
        </Pressable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  column: { height: WHEEL_ROW * (2 * WHEEL_SIDES + 1) },
  rows: { paddingVertical: WHEEL_ROW * WHEEL_SIDES },
  row: { height: WHEEL_ROW, justifyContent: 'center' },
});
