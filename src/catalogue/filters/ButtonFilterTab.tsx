import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { text: string; active: boolean; onPress: () => void };

export const ButtonFilterTab = ({ text, active, onPress }: Props) => (
  <Pressable
    role="tab"
    aria-selected={active}
    disabled={active}
    style={({ pressed }) => [styles.tab, (active || pressed) && styles.light, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text text={text} variant={active ? 'brand' : 'primary'} weight={active ? 'medium' : 'regular'} numberOfLines={3} />
  </Pressable>
);

const styles = StyleSheet.create({
  tab: { justifyContent: 'center', minHeight: 84, paddingHorizontal: 16, paddingVertical: 12 },
  light: { backgroundColor: colors.fillLight },
  pressed: { opacity: 0.8 },
});
