import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { icon: string; text: string; onPress?: () => void };

/** A fact about the deal. With `onPress` it is a button. */
export const Pill = ({ icon, text, onPress }: Props) => (
  <Pressable role={onPress && 'button'} disabled={!onPress} style={styles.pill} onPress={onPress}>
    <Text text={icon} aria-hidden />
    <Text text={text} size="sm" weight="medium" textAlign="center" style={styles.text} />
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
  },
  text: { flexShrink: 1 },
});
