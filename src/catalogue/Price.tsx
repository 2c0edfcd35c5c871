import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { country } from '@/base/country';
import { UNKNOWN } from '@/base/numberFormatter';
import type { TextVariant } from '@/elements/colors/variantColor';
import type { TextSize, TextWeight } from '@/elements/fontStyles';
import { Text, type TextProps } from '@/elements/Text';
import { createNumberFormatter, formatNumber } from './createNumberFormatter';
import { useCurrencyLabel } from './useCurrencyLabel';

const LOOKS = {
  default: { variant: 'primary', weight: 'semibold' },
  new: { variant: 'error', weight: 'semibold' },
  old: { variant: 'secondary', weight: 'regular' },
} as const;

export type PriceProps = {
  /** `undefined` shows "–" without a currency. */
  price: number | undefined;
  /** "new" is a reduced price, "old" the struck-through one beside it. */
  variant?: keyof typeof LOOKS;
  /** Writes the currency in the same text as the amount. */
  inlinePriceCurrency?: boolean;
  priceSize?: TextSize;
  currencySize?: TextSize;
  textVariant?: TextVariant;
  textWeight?: TextWeight;
  minPrecision?: number;
  /** Wraps the amount in a sentence. */
  format?: (amount: string) => string;
  numberOfLines?: number;
  priceStyle?: TextProps['style'];
  currencyStyle?: TextProps['style'];
  style?: StyleProp<ViewStyle>;
};

const asItIs = (amount: string) => amount;

export const Price = ({
  price,
  variant = 'default',
  inlinePriceCurrency = false,
  priceSize = 'xs',
  currencySize = 'xs',
  textVariant,
  textWeight,
  minPrecision,
  format = asItIs,
  numberOfLines,
  priceStyle,
  currencyStyle,
  style,
}: PriceProps) => {
  const formatter = minPrecision === undefined ? formatNumber : createNumberFormatter({ minPrecision });
  const number = formatter(price);
  const inline = useCurrencyLabel(number);
  const currency = useCurrencyLabel();

  const look = LOOKS[variant];
  const text = { variant: textVariant ?? look.variant, weight: textWeight ?? look.weight };
  const isOld = variant === 'old';
  const label = !isOld && !inlinePriceCurrency && number !== UNKNOWN && (
    <Text {...text} text={currency} size={currencySize} style={currencyStyle} />
  );

  return (
    <View style={[styles.row, style]}>
      {country.isCurrencyFirst && label}
      <Text
        {...text}
        text={format(inlinePriceCurrency ? inline : number)}
        size={priceSize}
        numberOfLines={numberOfLines}
        style={[isOld && styles.struck, priceStyle]}
      />
      {!country.isCurrencyFirst && label}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: country.isCurrencyFirst ? 0 : 3 },
  struck: { textDecorationLine: 'line-through' },
});
