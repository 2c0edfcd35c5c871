/*
 * Draws a card with a title, a description, the picture, a button for the assistant and a
 * disclaimer. It neither reports the press nor opens the assistant: onAsk does both, so the
 * tracker and the scale's window can each report their own event.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { LungsPicture } from './LungsPicture';

/** Offers the assistant for questions about the air. */
export const QuestionsCard = ({ onAsk }: { onAsk: () => void }) => {
  const { t } = useI18n('aqi');
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Heading text={t('questions_title')} size="lg" />
          <Text text={t('questions_description')} size="sm" variant="secondary" />
        </View>
        <LungsPicture size={104} />
      </View>
      <Button text={t('ask_assistant')} size="lg" onPress={onAsk} />
      <Text text={t('disclaimer')} size="xs" variant="secondary" textAlign="center" />
    </View>
  );
};

/**
 * The texts take the width that the picture leaves, so long translations wrap beside it and don't
 * push it out.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 6 },
});
