import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Each bank with its abbreviation and its brand colour. */
const BANKS = [
  { name: 'banks.citi', mark: 'CITI', color: '#0066B2' },
  { name: 'banks.kbank', mark: 'KBANK', color: '#138F2D' },
  { name: 'banks.bay', mark: 'BAY', color: '#8A6A00' },
  { name: 'banks.bbl', mark: 'BBL', color: '#1E4598' },
  { name: 'banks.ktc', mark: 'KTC', color: '#C8102E' },
  { name: 'banks.scb', mark: 'SCB', color: '#4E2E7F' },
  { name: 'banks.ct1', mark: 'T1', color: '#B5121B' },
  { name: 'banks.ttb', mark: 'TTB', color: '#0A5EB0' },
  { name: 'banks.uob', mark: 'UOB', color: '#0B3979' },
] as const;

/** The banks whose cards can pay in installments. */
export const BankList = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.list}>
      <Heading text={i18n.t('texts.support_banks')} />
      {BANKS.map(({ name, mark, color }) => (
        <View key={name} style={styles.row}>
          <View style={[styles.mark, { backgroundColor: color }]} aria-hidden>
            <Text text={mark} size="xss" variant="light" weight="bold" />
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
    backgroundColor: colors.fillPrimary,
  },
  mark: { width: 46, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  name: { flex: 1 },
});
