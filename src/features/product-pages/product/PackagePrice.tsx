import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductPriceSchema } from '@/api/packages/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Text } from '@/elements/Text';
import { PaymentPanel } from './PaymentPanel';
import type { PackagePriceVariant } from './priceLayout';

type Props = { price: ProductPriceSchema; variant: PackagePriceVariant; isPrimaryCtaCheckout: boolean };

type AmountProps = { price: number | undefined; color?: TextVariant; inline?: boolean };

const Amount = ({ price, color = 'primary', inline = false }: AmountProps) => (
  <Price
    price={price}
    priceSize="xxl"
    currencySize="sm"
    textVariant={color}
    textWeight="semibold"
    inlinePriceCurrency={inline}
  />
);

const Percent = ({ value, color = 'error' }: { value: number | undefined; color?: TextVariant }) =>
  Boolean(value) && <Text text={`-${value}%`} size="xss" weight="medium" variant={color} />;

const Caption = ({ text, color }: { text: string; color?: TextVariant }) => (
  <Text text={text} size="sm" weight="medium" variant={color} />
);

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/** A package's price for each way to pay. */
export const PackagePrice = ({ price, variant, isPrimaryCtaCheckout }: Props) => {
  const { i18n } = useI18n();
  const { price: original, price_with_rebate: discounted, cash_price_with_rebate: cash, deposit_fee } = price;
  const { current_percentage_rebate: percent, cash_current_percentage_rebate: cashPercent } = price;
  const { surgery_start_price, surgery_end_price } = price;

  const unit = price.unit && (
    <Caption text={`1 ${price.unit} Price`} color={variant === 'original' ? 'primary' : 'error'} />
  );
  const old = (isShown: unknown) =>
    Boolean(isShown) && <Price price={original} variant="old" priceSize="sm" inlinePriceCurrency />;

  /** The current price, with the old one below it. */
  const reducedPrice = (reduced: number | undefined, off: number | undefined, color?: TextVariant) => (
    <>
      <Amount price={reduced || original} color={color} />
      <Row>
        {old(reduced)}
        <Percent value={off} />
      </Row>
    </>
  );
  const online = (color?: TextVariant) => reducedPrice(discounted, percent, color);
  const best = (color?: TextVariant) => reducedPrice(cash || discounted, cashPercent || percent, color);

  const isSurgery = variant === 'surgery';
  const card = isPrimaryCtaCheckout ? i18n.t('texts.credit_card_payment') : i18n.t('buttons.contact_admins');

  switch (variant) {
    case 'original':
      return (
        <View style={styles.block}>
          {unit}
          {price.price_starting_from && <Caption text={`${i18n.t('texts.starting_at')}: `} />}
          {original !== 0 && <Amount price={original} inline />}
        </View>
      );
    case 'discounted':
    case 'cash': {
      const isCash = variant === 'cash';
      return (
        <View style={styles.block}>
          {unit}
          <Row>
            <Amount price={(isCash && cash) || discounted} />
            {old(true)}
            <Percent value={(isCash && cashPercent) || percent} />
          </Row>
        </View>
      );
    }
    case 'deposit':
      return (
        <View style={styles.block}>
          {unit}
          <Row>
            {deposit_fee ? (
              <Amount price={deposit_fee} />
            ) : (
              <Text text={i18n.t('texts.free')} size="xxl" weight="semibold" variant="error" />
            )}
            <Text text={`· ${i18n.t('texts.deposit')}`} size="sm" weight="semibold" variant="error" />
          </Row>
          <Row>
            <Text text={`${i18n.t('texts.total_price')}:`} size="sm" />
            <Price price={discounted || original} priceSize="sm" currencySize="sm" />
            {old(discounted)}
            <Percent value={percent} />
          </Row>
        </View>
      );
    case 'cash_and_online':
      return (
        <View style={[styles.block, styles.panels]}>
          <PaymentPanel side="left" color="qr">
            <Caption text={i18n.t('texts.cash_payment')} color="cash" />
            {unit}
            <Amount price={cash} color="cash" />
            <Row>
              {old(true)}
              <Percent value={cashPercent} color="cash" />
            </Row>
          </PaymentPanel>
          <PaymentPanel side="right" color="online">
            <Caption text={i18n.t('texts.online_payment')} />
            {online()}
          </PaymentPanel>
        </View>
      );
    case 'surgery':
      if (surgery_start_price && surgery_end_price) {
        return (
          <View style={styles.block}>
            <Caption text={i18n.t('texts.estimated_price_for_surgery')} color="azure" />
            <Row>
              <Amount price={surgery_start_price} color="azure" inline />
              <Text text="-" size="xxl" weight="semibold" variant="azure" />
              <Amount price={surgery_end_price} color="azure" inline />
            </Row>
          </View>
        );
      }
      if (!cash) {
        return discounted || original ? (
          <View style={styles.block}>
            {!discounted && unit}
            <Row>
              <Amount price={discounted || original} color="azure" inline />
              {old(discounted)}
              {Boolean(discounted) && <Percent value={percent} />}
            </Row>
          </View>
        ) : null;
      }
  }

  return (
    <View style={[styles.block, styles.panels]}>
      <PaymentPanel side="left" color={isSurgery ? 'surgery' : 'qr'}>
        <Caption text={i18n.t('texts.qr_code_payment')} color={isSurgery ? 'azure' : 'qr'} />
        {unit}
        {best(isSurgery ? 'azure' : 'qr')}
      </PaymentPanel>
      <PaymentPanel side="right" color={isSurgery ? 'surgery' : 'online'}>
        <Caption text={card} color={isSurgery ? 'light' : 'primary'} />
        {isSurgery || isPrimaryCtaCheckout ? online(isSurgery ? 'light' : 'primary') : best()}
      </PaymentPanel>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 14, paddingBottom: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  panels: { flexDirection: 'row' },
});
