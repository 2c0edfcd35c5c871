import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { AssistantFace } from '@/entries/drawings/AssistantFace';

export const CalorieFact = ({ number, style }: { number: number; style?: StyleProp<ViewStyle> }) => {
  const { t } = useI18n('calories');
  return (
    <View style={[styles.fact, style]}>
      <AssistantFace size={72} />
      <Heading text={t('did_you_know')} weight="bold" textAlign="center" />
      <Text text={t('facts')[number]} variant="secondary" textAlign="center" style={styles.words} />
    </View>
  );
};

const styles = StyleSheet.create({
  fact: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  // Keeps the text clear of the floating button.
  words: { paddingHorizontal: 40 },
});
