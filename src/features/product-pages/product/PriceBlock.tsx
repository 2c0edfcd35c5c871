import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { MedalPicture } from '@/catalogue/badges/badgePictures';
import { CouponRow } from '@/catalogue/coupons/CouponRow';
import { Price } from '@/catalogue/Price';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { ScoreBadge } from '@/catalogue/ScoreBadge';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { CircleIcon } from '@/elements/CircleIcon';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { PackagePrice } from './PackagePrice';
import { ProductPageCard } from './ProductPageCard';
import { priceLayoutOf } from './priceLayout';
import { ServiceFlowSection } from './ServiceFlowSection';
import { VisualType } from './VisualType';

type Attributes = ProductResponse['data']['attributes'];

const InstallmentsRow = ({ value, packageId, color }: { value: number; packageId: number; color: TextVariant }) => {
  const { i18n } = useI18n();
  return (
    <Pressable
      role="link"
      style={({ pressed }) => [styles.installments, pressed && styles.pressed]}
      onPress={() => openRoute('installments_modal', { product_id: packageId })}
    >
      <Text text={i18n.t('texts.installment_as_low')} size="sm" variant={color} />
      <Price price={value} priceSize="sm" textVariant={color} inlinePriceCurrency />
      <Text text={`/${i18n.t('texts.month')}`} size="sm" variant={color} />
      <CircleIcon name="arrowStrokeRight" buttonSize={13} iconSize={7} />
    </Pressable>
  );
};

const Labels = ({ labels, isSurgery }: { labels: { id: number; text: string }[]; isSurgery: boolean }) => {
  const { textPrimaryVariant } = useProductThemeVariant();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.labels}>
      {labels.map(({ id, text }) => (
        <View key={id} style={[styles.label, isSurgery ? styles.outlined : styles.filled]}>
          <Text text={text} size="xss" variant={textPrimaryVariant} />
        </View>
      ))}
    </ScrollView>
  );
};

const InfoRow = ({ rating, short_review, top_seller_label }: Attributes) => {
  const { i18n } = useI18n();
  const { textRatingVariant: variant } = useProductThemeVariant();
  const isRated = Boolean(rating && short_review);
  if (!isRated && !top_seller_label) return null;
  return (
    <View style={styles.info}>
      {isRated && (
        <View style={[styles.group, styles.review]}>
          <ScoreBadge score={rating} maxScore={5} size={15} variant={variant} />
          <Text
            text={`| ${i18n.t('texts.qx_review')} · ${short_review}`}
            size="xs"
            variant={variant}
            numberOfLines={1}
            style={styles.review}
          />
        </View>
      )}
      {Boolean(top_seller_label) && (
        <View style={styles.group}>
          <MedalPicture size={15} />
          <Text
            text={i18n.t('texts.top_product_list', { position: top_seller_label ?? 0 })}
            size="xs"
            variant={variant}
          />
        </View>
      )}
    </View>
  );
};

/** The main block of a package's page: price, title and labels. */
export const PriceBlock = ({ packageId, attributes }: { packageId: number; attributes: Attributes }) => {
  const theme = useProductThemeVariant();
  const coupons = useNavigateToCoupons({ package_id: packageId });
  const { price, call_to_actions, labels, service_flow, lowest_installment_value: installment } = attributes;
  const layout = priceLayoutOf(attributes);
  const isSurgery = layout === 'surgery';
  const hasSteps = Boolean(service_flow?.length);

  const prices = (
    <>
      {!isSurgery && <VisualType type={attributes.visual_type} campaign={attributes.discount_campaigns[0]} />}
      <PackagePrice price={price} variant={layout} isPrimaryCtaCheckout={call_to_actions.primary.add_to_cart} />
      {service_flow && hasSteps && <ServiceFlowSection data={service_flow} />}
      {!isSurgery && (
        <CouponRow
          customLabel={attributes.custom_coupon_label}
          discount={attributes.most_profitable_coupon?.discount}
          onPress={coupons.openCoupons}
        />
      )}
      {installment ? (
        <InstallmentsRow value={installment} packageId={packageId} color={isSurgery ? 'light' : 'primary'} />
      ) : null}
      {Boolean(installment) && !hasSteps && <View style={styles.divider} />}
    </>
  );

  const details = (
    <>
      <Heading text={attributes.title} variant={theme.textPrimaryVariant} selectable style={styles.title} />
      {labels && labels.length > 0 && <Labels labels={labels} isSurgery={isSurgery} />}
      <InfoRow {...attributes} />
    </>
  );

  if (!hasSteps) {
    return (
      <ProductPageCard style={styles.first}>
        {prices}
        <View style={styles.about}>{details}</View>
      </ProductPageCard>
    );
  }
  return (
    <>
      <ProductPageCard style={styles.first}>{prices}</ProductPageCard>
      <ProductPageCard style={styles.second}>{details}</ProductPageCard>
    </>
  );
};

const styles = StyleSheet.create({
  first: { marginTop: 0, paddingBottom: 20 },
  second: { paddingBottom: 20 },
  installments: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10, paddingHorizontal: 14 },
  pressed: { opacity: 0.95 },
  divider: { width: '93%', height: 1, alignSelf: 'center', marginBottom: 6, backgroundColor: colors.borderDefault },
  about: { marginTop: 10 },
  title: { paddingHorizontal: 14 },
  labels: { gap: 6, paddingTop: 12, paddingHorizontal: 14 },
  label: { height: 30, justifyContent: 'center', paddingHorizontal: 7, borderRadius: 4 },
  filled: { backgroundColor: colors.fillPrimary },
  outlined: { borderWidth: 1, borderColor: colors.fillPrimary },
  info: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16, paddingHorizontal: 14 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  review: { flexShrink: 1 },
});
