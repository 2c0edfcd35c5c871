/*
 * Shows the seconds left and calls `onSkip` when they run out or on a press. Each second is a
 * timeout of its own that sets `left`, which starts the next one.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { seconds: number; isRunning: boolean; top: number; onSkip: () => void };

/** Counts down to the end of the splash. A press ends it at once. */
export const SkipPill = ({ seconds, isRunning, top, onSkip }: Props) => {
  const { i18n } = useI18n();
  // `seconds` only sets the start. A later change of it doesn't move a running countdown.
  const [left, setLeft] = useState(seconds);
  // Calls the latest `onSkip` without being a dependency, so a new function from the parent
  // doesn't restart the current second.
  const end = useEffectEvent(onSkip);

  // With 3 seconds, `left` goes 3, 2, 1, 0 and the end follows. A stop clears the timeout but
  // keeps `left`, so the interrupted second starts afresh.
  useEffect(() => {
    if (!isRunning) return;
    if (left <= 0) return end();
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left, isRunning]);

  if (left <= 0) return null;
  return (
    <Pressable role="button" hitSlop={10} style={dimWhenPressed([styles.pill, { top }])} onPress={onSkip}>
      <Text text={i18n.t('texts.skip_in', { value: Math.ceil(left) })} size="sm" weight="medium" variant="light" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 16,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 50,
    backgroundColor: colors.glassDark,
  },
});
