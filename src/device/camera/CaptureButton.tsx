import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { colors } from '@/elements/theme';

const CAPTURE_BUTTON_SIZE = 78;
const SPRING = { stiffness: 500, damping: 300 };
const DISC_SPRING = { mass: 1, damping: 35, stiffness: 300 };

type Props = { enabled: boolean; onCapture: () => Promise<unknown> };

/** The shutter button. It takes one photo per press, when the finger lifts. */
export const CaptureButton = ({ enabled, onCapture }: Props) => {
  const { i18n } = useI18n();
  const isTaking = useRef(false);
  const size = enabled ? 0.9 : 0.6;
  const disc = useSharedValue(0);
  const scale = useSharedValue(size);
  const opacity = useSharedValue(enabled ? 1 : 0.3);
  const discStyle = useAnimatedStyle(() => ({ transform: [{ scale: disc.get() }] }));
  const buttonStyle = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));

  const rest = () => {
    disc.set(withSpring(0, DISC_SPRING));
    scale.set(withSpring(size, SPRING));
  };

  useEffect(() => {
    // If the camera was switched off during the press, its photo never arrives.
    isTaking.current = false;
    opacity.set(withTiming(enabled ? 1 : 0.3, { duration: 100 }));
    scale.set(withSpring(size, SPRING));
  }, [enabled, size, opacity, scale]);

  const press = () => {
    disc.set(withSpring(1, DISC_SPRING));
    scale.set(withSpring(0.85, SPRING));
  };

  const release = async () => {
    if (isTaking.current) return;
    isTaking.current = true;
    await onCapture();
    isTaking.current = false;
  };

  return (
    <Pressable
      role="button"
      aria-label={i18n.t('buttons.take_photo')}
      disabled={!enabled}
      pressRetentionOffset={500}
      onPressIn={press}
      onPress={release}
      onPressOut={rest}
    >
      <Animated.View style={[styles.ring, buttonStyle]}>
        <Animated.View style={[styles.disc, discStyle]} />
      </Animated.View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  ring: {
    width: CAPTURE_BUTTON_SIZE,
    height: CAPTURE_BUTTON_SIZE,
    borderWidth: 3,
    borderRadius: CAPTURE_BUTTON_SIZE / 2,
    borderColor: colors.fillLight,
    overflow: 'hidden',
  },
  disc: { ...StyleSheet.absoluteFill, borderRadius: CAPTURE_BUTTON_SIZE / 2, backgroundColor: colors.fillError },
});
