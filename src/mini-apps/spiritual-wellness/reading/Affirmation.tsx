import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

export const Affirmation = ({ text }: { text: string }) => (
  <LinearGradient
    colors={[colors.spiritualWellnessTarotGradientStart, colors.spiritualWellnessTarotGradientEnd]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    <Text text={`"${text}"`} size="lg" weight="medium" variant="light" textAlign="center" style={styles.text} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 16 },
  text: { fontStyle: 'italic' },
});
