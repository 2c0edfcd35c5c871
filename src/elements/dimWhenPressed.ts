import { type PressableStateCallbackType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The style of a card that answers the finger at once, as its page may take a moment. */
export const dimWhenPressed =
  (style?: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType) => [style, pressed && styles.pale];

const styles = StyleSheet.create({ pale: { opacity: 0.8 } });
