import { type PressableStateCallbackType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The `style` of a `Pressable` that opens a page: it dims at once, as the page may take a moment. */
export const dimWhenPressed =
  (style?: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType) => [style, pressed && styles.pale];

const styles = StyleSheet.create({ pale: { opacity: 0.8 } });
