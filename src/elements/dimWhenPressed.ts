import { type PressableStateCallbackType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The `style` of a `Pressable` that dims at once when it is pressed, as the result may take a moment. */
export const dimWhenPressed =
  (style?: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType) => [style, pressed && styles.pale];

const styles = StyleSheet.create({ pale: { opacity: 0.8 } });
