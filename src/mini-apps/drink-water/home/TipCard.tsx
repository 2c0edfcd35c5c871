import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { Ruvo } from '../Ruvo';

/** `random`, from 0 to 1, picks the tip. It stays the same when the language changes. */
export const TipCard = ({ random }: { random: number }) => {
  const { t } = useI18n('drink_water_reminder');
  const tips = t('tips');
  return (
    <LinearGradient colors={['#DBF0FD', '#E2E2FC']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <Ruvo fill={4} holds="straw" size={moderateScale(128)} />
      <View style={styles.texts}>
        <Heading text={t('did_you_know')} size="lg" weight="bold" />
        <Text text={tips[Math.floor(random * tips.length)]} />
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, borderRadius: 20 },
  texts: { flex: 1, gap: 4 },
});
