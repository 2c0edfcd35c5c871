import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

type Props = {
  text: string;
  /** Something in its group is selected. */
  active: boolean;
  expanded: boolean;
  onPress: () => void;
};

const TURN = { duration: 225, dampingRatio: 1.5 };

export const ButtonFilter = ({ text, active, expanded, onPress }: Props) => {
  const variant = active || expanded ? 'brand' : 'primary';
  const angle = useSharedValue(expanded ? -180 : 0);
  useEffect(() => {
    angle.set(withSpring(expanded ? -180 : 0, TURN));
  }, [expanded]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  return (
    <Pressable role="button" aria-expanded={expanded} style={styles.chip} onPress={onPress}>
      <Text
        text={text}
        size="sm"
        variant={variant}
        weight={variant === 'brand' ? 'medium' : 'regular'}
        numberOfLines={1}
        style={styles.text}
      />
      <Animated.View style={turned}>
        <Icon name="arrowBottom" size={11} variant={variant} />
      </Animated.View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // Chips share the free space, so that a count is cut off only if there is really no room.
  chip: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
