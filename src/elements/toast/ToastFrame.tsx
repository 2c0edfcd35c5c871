import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnnouncement } from '../useAnnouncement';

const TOAST_DURATION_MS = 2500;
const STEP = { duration: 250 };

type Props = { text: string; isOpen: boolean; onTimeout: () => void; onGone: () => void; children: ReactNode };

/** Fades one toast in and out, and calls `onTimeout` when its time is up. */
export const ToastFrame = ({ text, isOpen, onTimeout, onGone, children }: Props) => {
  useAnnouncement(text);
  const shown = useSharedValue(0);

  useEffect(() => {
    const end = setTimeout(onTimeout, TOAST_DURATION_MS);
    return () => clearTimeout(end);
  }, []);

  useEffect(() => {
    shown.set(
      withTiming(isOpen ? 1 : 0, STEP, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(onGone);
      }),
    );
  }, [isOpen]);

  const look = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 20 * (shown.get() - 1) }],
  }));

  return (
    <Animated.View role="alert" pointerEvents="none" style={[styles.frame, look]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ frame: { width: '100%', alignItems: 'center' } });
