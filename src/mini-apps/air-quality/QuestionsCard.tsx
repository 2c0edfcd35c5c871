import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { LungsPicture } from './LungsPicture';

/** Offers the assistant for questions about the air. */
export const QuestionsCard = ({ onAsk }: { onAsk: () => void }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text text={i18n.t('aqi.questions_title')} size="lg" weight="semibold" role="heading" />
          <Text text={i18n.t('aqi.questions_description')} size="sm" variant="secondary" />
        </View>
        <LungsPicture size={104} />
      </View>
      <Button text={i18n.t('aqi.ask_assistant')} size="lg" onPress={onAsk} />
      <Text text={i18n.t('aqi.disclaimer')} size="xs" variant="secondary" textAlign="center" />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: LightTheme.colors.fillLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 6 },
});
