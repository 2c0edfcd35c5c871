import { Price } from '@/catalogue/Price';
import { Sample } from '../Sample';

const VARIANTS = ['default', 'new', 'old'] as const;

/** Prices in all variants. Their format depends on the country of the build. */
export const PricesSection = () => (
  <>
    <Sample name="variant" row>
      {VARIANTS.map((variant) => (
        <Price key={variant} price={1500} variant={variant} />
      ))}
    </Sample>
    <Sample name="inlinePriceCurrency" row>
      {VARIANTS.map((variant) => (
        <Price key={variant} price={1500} variant={variant} inlinePriceCurrency />
      ))}
    </Sample>
    <Sample name="a discount" row>
      <Price price={12900} variant="new" priceSize="lg" currencySize="lg" />
      <Price price={25000} variant="old" inlinePriceCurrency />
    </Sample>
    <Sample name="priceSize, currencySize" row>
      <Price price={1500} priceSize="xss" currencySize="xss" />
      <Price price={1500} priceSize="base" />
      <Price price={1500} priceSize="xxl" currencySize="sm" />
    </Sample>
    <Sample name="decimals; less than nothing; none" row>
      <Price price={1234.567} />
      <Price price={1000} minPrecision={2} />
      <Price price={-100} variant="new" inlinePriceCurrency />
      <Price price={undefined} />
    </Sample>
    <Sample name="format, textVariant" row>
      <Price price={1500} inlinePriceCurrency format={(amount) => `< ${amount}`} />
      <Price price={1500} format={(amount) => `${amount}+`} />
      <Price price={1500} variant="new" textVariant="brand" />
    </Sample>
  </>
);
