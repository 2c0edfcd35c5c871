import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/texts/useI18n';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import '../texts';

/** Each with the colour of its cards. */
const BANKS = [
  { name: 'banks.citi', color: '#0066B2' },
  { name: 'banks.kbank', color: '#138F2D' },
  { name: 'banks.bay', color: '#D9A300' },
  { name: 'banks.bbl', color: '#1E4598' },
  { name: 'banks.ktc', color: '#C8102E' },
  { name: 'banks.scb', color: '#4E2E7F' },
  { name: 'banks.ct1', color: '#B5121B' },
  { name: 'banks.ttb', color: '#0A5EB0' },
  { name: 'banks.uob', color: '#0B3979' },
] as const;

/** Whose cards can be paid by the month. */
export const BankList = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.list}>
      <Text text={i18n.t('texts.support_banks')} size="xl" weight="semibold" role="heading" />
      {BANKS.map(({ name, color }) => (
        <View key={name} style={styles.row}>
          <View style={[styles.mark, { backgroundColor: color }]}>
            <Text text={i18n.t(name).slice(0, 1)} variant="light" weight="bold" />
          </View>
          <Text text={i18n.t(name)} size="lg" style={styles.name} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: LightTheme.colors.fillPrimary,
  },
  mark: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  name: { flex: 1 },
});
