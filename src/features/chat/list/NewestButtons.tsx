import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { heavyShadow } from '@/elements/heavyShadow';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  /** Whether the newest messages are out of sight. */
  isAway: boolean;
  /** How many messages have arrived meanwhile. */
  count: number;
  onPress: () => void;
};

/** How far down the arrow waits while it is hidden: below the list's edge. */
const HIDDEN = 128;

/** The way back to the newest messages: an arrow, or the number of new messages if there are any. */
export const NewestButtons = ({ isAway, count, onPress }: Props) => {
  const { i18n } = useI18n();
  const hasNew = isAway && count > 0;
  const hasArrow = isAway && !hasNew;
  const shift = useSharedValue(HIDDEN);
  useEffect(() => {
    shift.set(hasArrow ? withSpring(0, { damping: 100, stiffness: 300 }) : withTiming(HIDDEN, { duration: 200 }));
  }, [hasArrow, shift]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  return (
    <View style={styles.place}>
      <Animated.View style={slide} pointerEvents={hasArrow ? 'auto' : 'none'} aria-hidden={!hasArrow}>
        <IconButton
          rounded
          aria-label={i18n.t('buttons.newest_messages')}
          // A browser gives the focus back to the last pressed button, and would scroll to it.
          disabled={!hasArrow}
          style={styles.button}
          onPress={onPress}
        >
          <CircleIcon name="arrowBottom" buttonSize={36} iconSize={15} iconVariant="primary" variant="light" />
        </IconButton>
      </Animated.View>
      {hasNew && (
        <View style={styles.pill}>
          <Button variant="transparent" fullWidth={false} style={styles.button} onPress={onPress}>
            <Text text={i18n.t('texts.new_messages', { count })} variant="brand" />
          </Button>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 4, left: 0, alignItems: 'center', pointerEvents: 'box-none' },
  button: {
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 5, y: 1, opacity: 0.15 }),
  },
  pill: { position: 'absolute', bottom: 0, zIndex: 1 },
});
