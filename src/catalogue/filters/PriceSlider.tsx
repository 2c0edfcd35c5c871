import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { RangeSlider } from '@/elements/slider/RangeSlider';
import { Text } from '@/elements/Text';
import { Price } from '../Price';
import { useFormatMoney } from '../useCurrencyLabel';
import type { PriceSliderRange } from './filtersState';

type Props = PriceSliderRange & { onChange: (range: PriceSliderRange) => void };

/** A slider for the lowest and the highest price, with both written above it. */
export const PriceSlider = ({ min, max, low, high, onChange }: Props) => {
  const { i18n } = useI18n();
  const formatMoney = useFormatMoney();
  const isLow = low === min;
  const isHigh = high === max;
  const look = { textVariant: 'brand', inlinePriceCurrency: true, numberOfLines: 1 } as const;
  return (
    <View style={styles.pane}>
      <View style={styles.header}>
        <Text text={i18n.t('texts.price')} weight="semibold" />
        {isLow && !isHigh ? (
          <Price {...look} price={high} priceSize="xs" format={(number) => i18n.t('texts.lower_than', { number })} />
        ) : (
          <View style={styles.range}>
            <Price {...look} price={low} priceSize="sm" />
            <Text text="-" size="sm" weight="semibold" variant="brand" />
            <Price
              {...look}
              price={high}
              priceSize="sm"
              format={(number) => (isLow && isHigh ? `${number}+` : number)}
            />
          </View>
        )}
      </View>
      <RangeSlider
        min={min}
        max={max}
        low={low}
        high={high}
        step="variable"
        names={[i18n.t('texts.lowest_price'), i18n.t('texts.highest_price')]}
        format={formatMoney}
        onChange={(nextLow, nextHigh) => onChange({ min, max, low: nextLow, high: nextHigh })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  pane: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24, gap: 28 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  range: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
