import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { fetchCouponScope } from '@/api/coupons/fetchCouponScope';
import type { CouponContext } from '@/api/coupons/useCoupons';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Bullet } from '@/elements/Bullet';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { Modal } from '@/elements/windows/Modal';
import { type Coupon, CouponInfo } from './CouponInfo';

type Props = { visible: boolean; context: CouponContext; coupon: Coupon; onClose: () => void };

/** The details of a limited coupon, with the packages or branches it is valid for. */
export const CouponDetailsModal = ({ visible, context, coupon: { id, attributes }, onClose }: Props) => {
  const { i18n } = useI18n();
  const { offline, max_discount, validity } = attributes;
  const padding = useBottomPadding();
  const {
    data: names = [],
    isLoading,
    isLoadingError,
    refetch,
  } = useQuery({
    queryKey: ['coupon_details', context, String(id)],
    queryFn: () => fetchCouponScope(context, { id: Number(id), isOffline: offline }),
    enabled: visible,
    staleTime: 0,
    gcTime: 0,
  });
  return (
    <Modal fillsBottom visible={visible} title={i18n.t('texts.coupons')} onRequestClose={onClose}>
      <ScrollView style={[sheetStyles.body, sheetStyles.gray]} contentContainerStyle={[styles.content, padding]}>
        <View style={styles.box}>
          <CouponInfo attributes={attributes} />
        </View>
        <View style={styles.box}>
          <Text text={i18n.t('texts.highest_discount')} weight="medium" />
          <Price price={max_discount} textVariant="secondary" textWeight="regular" inlinePriceCurrency />
          <Text text={i18n.t('texts.validity_period')} weight="medium" />
          <Text text={validity} size="sm" variant="secondary" />
          {isLoading && <Loader />}
          {isLoadingError && <NotLoaded onRetry={refetch} />}
          {names.length > 0 && (
            <Text text={i18n.t(offline ? 'texts.available_branches' : 'texts.available_products')} weight="medium" />
          )}
          {/* Several clinics may sell packages with the same name. */}
          {[...new Set(names)].map((name) => (
            <Bullet key={name} text={name} size="sm" variant="secondary" />
          ))}
        </View>
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 10, padding: 14 },
  box: { gap: 6, padding: 14, borderRadius: 12, backgroundColor: colors.fillLight },
});
