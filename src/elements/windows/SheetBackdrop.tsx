import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { colors } from '../theme';

export type SheetBackdropProps = {
  /** From 0, closed, to 1, open. */
  openness: SharedValue<number>;
  opacity: number;
  onPress: () => void;
};

export const SheetBackdrop = ({ openness, opacity, onPress }: SheetBackdropProps) => {
  const { i18n } = useI18n();
  const shade = useAnimatedStyle(() => ({ opacity: openness.get() * opacity }));
  return (
    <Pressable
      role="button"
      aria-label={i18n.t('buttons.close_modal')}
      style={[StyleSheet.absoluteFill, styles.pressable]}
      onPress={onPress}
    >
      <Animated.View style={[styles.shade, shade]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // In a browser a dialog's first focus is here: its outline would frame the whole screen.
  pressable: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  shade: { flex: 1, backgroundColor: colors.fillDark },
});
