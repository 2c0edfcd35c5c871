import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

const { spiritualWellnessTarotGradientStart, spiritualWellnessTarotGradientEnd } = LightTheme.colors;

/** A sentence to say to oneself. */
export const Affirmation = ({ text }: { text: string }) => (
  <LinearGradient
    colors={[spiritualWellnessTarotGradientStart, spiritualWellnessTarotGradientEnd]}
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
