import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import type { TextSize } from '@/elements/fontStyles';
import { Text } from '@/elements/Text';
import { Price } from './Price';

type Props = { fee: number; priceSize?: TextSize; textSize?: TextSize; variant?: 'error' | 'primary' };

/** The deposit that is paid now, while the rest is paid at the clinic. */
export const Deposit = ({ fee, priceSize = 'xl', textSize = 'sm', variant = 'error' }: Props) => {
  const { i18n } = useI18n();
  const free = fee === 0 ? `${i18n.t('texts.free')} ` : '';
  return (
    <View style={styles.line}>
      {fee !== 0 && <Price price={fee} priceSize={priceSize} currencySize={textSize} textVariant={variant} />}
      <Text text={`${free}· ${i18n.t('texts.deposit')}`} size={textSize} weight="semibold" variant={variant} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 5 },
});
