import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { AssistantFace } from '@/entries/drawings/AssistantFace';

export const CalorieFact = ({ number, style }: { number: number; style?: StyleProp<ViewStyle> }) => {
  const { i18n } = useI18n();
  return (
    <View style={[styles.fact, style]}>
      <AssistantFace size={72} />
      <Text text={i18n.t('calories.did_you_know')} size="xl" weight="bold" textAlign="center" role="heading" />
      <Text text={i18n.t('calories.facts')[number]} variant="secondary" textAlign="center" style={styles.words} />
    </View>
  );
};

const styles = StyleSheet.create({
  fact: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  // The button that adds a meal floats beside it.
  words: { paddingHorizontal: 40 },
});
