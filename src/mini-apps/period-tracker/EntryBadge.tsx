import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const BADGES = {
  example: { text: 'period_tracker.day_details.example_badge', gradient: colors.gradientExampleBadge, opacity: 1 },
  prediction: {
    text: 'period_tracker.entry_details.prediction_badge',
    gradient: colors.gradientPredictionBadge,
    opacity: 0.7,
  },
} as const;

type Props = { kind: keyof typeof BADGES; text?: string };

/** Marks an entry that the user hasn't logged: an example or a prediction. */
export const EntryBadge = ({ kind, text }: Props) => {
  const { i18n } = useI18n();
  const { text: name, gradient, opacity } = BADGES[kind];
  return (
    <LinearGradient colors={gradient} style={[styles.badge, { opacity }]}>
      <Text text={text ?? i18n.t(name)} size="xs" weight="medium" variant="light" />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
});
