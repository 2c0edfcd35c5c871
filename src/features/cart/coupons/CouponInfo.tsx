import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CouponsSchema } from '@/api/coupons/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { isFixedDiscount } from '@/catalogue/coupons/couponTexts';
import { formatPercent } from '@/catalogue/createNumberFormatter';
import { Price } from '@/catalogue/Price';
import { CircleIcon } from '@/elements/CircleIcon';
import type { TextVariant } from '@/elements/colors/variantColor';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

export type Coupon = CouponsSchema[number];

const Discount = ({ attributes, tone }: { attributes: Coupon['attributes']; tone: TextVariant }) => {
  const { i18n, lang } = useI18n();
  const { fixed_price_discount, percentage_discount, max_discount } = attributes;
  const large = { variant: tone, weight: 'semibold' } as const;
  return (
    <View style={styles.line}>
      {lang === 'th' && <Text text={i18n.t('texts.reduce')} variant={tone} />}
      {isFixedDiscount(attributes) ? (
        <>
          <Price price={fixed_price_discount} textVariant={tone} priceStyle={styles.figure} />
          <Text text={i18n.t('buttons.off')} {...large} />
        </>
      ) : (
        <>
          <Text text={formatPercent(percentage_discount)} {...large} style={styles.figure} />
          <Text text={i18n.t('buttons.off')} {...large} />
          <Price
            price={max_discount}
            textVariant={tone}
            textWeight="regular"
            priceSize="sm"
            inlinePriceCurrency
            format={(amount) => `(${i18n.t('texts.up_to')} ${amount})`}
          />
        </>
      )}
    </View>
  );
};

/** A coupon's name, discount and minimum, with its actions (`children`) beside them. */
export const CouponInfo = ({ attributes, children }: { attributes: Coupon['attributes']; children?: ReactNode }) => {
  const { i18n } = useI18n();
  const { name, offline, available, min_spending } = attributes;
  const tone = available ? 'primary' : 'secondary';
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <View style={styles.name}>
          <CircleIcon
            name={offline ? 'offlineCoupon' : 'onlineCoupon'}
            variant={offline ? 'error' : 'brand'}
            iconVariant="light"
            buttonSize={16}
            iconSize={9}
            style={styles.kind}
          />
          <Text text={name} size="lg" weight="semibold" variant={tone} style={styles.shrinking} />
        </View>
        <Discount attributes={attributes} tone={tone} />
        <View style={styles.line}>
          {min_spending === 0 ? (
            <Text text={i18n.t('texts.no_minimum')} size="sm" variant={tone} />
          ) : (
            <>
              <Text text={i18n.t('texts.available_for_over')} size="sm" variant={tone} />
              <Price price={min_spending} textVariant={tone} textWeight="regular" priceSize="sm" inlinePriceCurrency />
            </>
          )}
        </View>
      </View>
      {children && <View style={styles.action}>{children}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  column: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', gap: 6 },
  // Aligns the icon with the first line of a long name.
  kind: { marginTop: 4 },
  shrinking: { flexShrink: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  figure: { fontSize: moderateScale(24), lineHeight: moderateScale(30) },
  action: { alignItems: 'flex-end', justifyContent: 'flex-end', gap: 6 },
});
