import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { country } from '@/base/country';
import { UNKNOWN } from '@/base/written';
import type { TextSize, TextWeight } from '@/elements/fontStyles';
import { Text } from '@/elements/Text';
import type { TextVariant } from '@/elements/variantColor';
import { createNumberFormatter, formatNumber } from './createNumberFormatter';
import { useCurrencyLabel } from './useCurrencyLabel';

const LOOKS: Record<string, { variant: TextVariant; weight: TextWeight }> = {
  new: { variant: 'error', weight: 'semibold' },
  old: { variant: 'secondary', weight: 'regular' },
  cash: { variant: 'cash', weight: 'semibold' },
  light: { variant: 'light', weight: 'semibold' },
  default_thin: { variant: 'primary', weight: 'regular' },
};
const PLAIN = { variant: 'primary', weight: 'semibold' } as const;

export type PriceProps = {
  /** Unknown: "–", without a currency. */
  price: number | undefined;
  /** "new" beside the struck-through "old", "cash", "light", "default_thin"; anything else is plain. */
  variant?: string;
  /** Writes the currency into the amount. */
  inlinePriceCurrency?: boolean;
  priceSize?: TextSize;
  currencySize?: TextSize;
  textVariant?: TextVariant;
  textWeight?: TextWeight;
  minPrecision?: number;
  /** Wraps the amount in a sentence. */
  format?: (amount: string) => string;
  numberOfLines?: number;
  priceStyle?: StyleProp<TextStyle>;
  currencyStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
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
  children,
}: PriceProps) => {
  const formatter = minPrecision === undefined ? formatNumber : createNumberFormatter({ minPrecision });
  const number = formatter(price);
  const inline = useCurrencyLabel(number);
  const currency = useCurrencyLabel();

  const look = LOOKS[variant] ?? PLAIN;
  const text = { variant: textVariant ?? look.variant, weight: textWeight ?? look.weight, lineHeight: 'none' } as const;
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
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: country.isCurrencyFirst ? 0 : 3 },
  struck: { textDecorationLine: 'line-through' },
});
