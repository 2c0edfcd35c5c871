import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { useI18n } from '@/base/texts/useI18n';
import { BrandCardWithProducts } from '@/catalogue/brands/BrandCardWithProducts';
import { CouponBlock } from '@/catalogue/coupons/CouponBlock';
import { CouponRow } from '@/catalogue/coupons/CouponRow';
import { CouponTab } from '@/catalogue/coupons/CouponTab';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

const BRAND = 2001;

/** A brand's coupons, in all the forms in which the app shows them. */
export const CouponsSection = () => {
  const { lang } = useI18n();
  const { openCoupons: onPress } = useNavigateToCoupons();
  const { data } = useQuery({
    queryKey: ['kit', 'brand', lang],
    queryFn: () => apiClient.get('/api/v3/brands/:id', { params: { id: BRAND } }),
  });
  const { data: found } = useQuery({
    queryKey: ['kit', 'coupons', lang],
    queryFn: () => apiClient.get('/api/v3/search/products', { queries: { q: 'vaccine' } }),
  });
  const { online_coupons: online, offline_coupons: offline, name } = data?.data.attributes ?? {};
  const [group] = found?.data ?? [];
  const block = { title: name ?? '', onPress };
  const partner = { background: colors.fillNavy, text: colors.textLight };
  return (
    <>
      <Sample name="CouponRow">
        <CouponRow onPress={onPress} />
        <CouponRow customLabel={name} onPress={onPress} />
      </Sample>
      <Sample name="CouponBlock" style={styles.wide}>
        <CouponBlock {...block} kind="online" coupons={online} mainButton={{ text: block.title, onPress }} />
        <CouponBlock {...block} kind="offline" coupons={offline} mainButton={{ text: block.title, onPress }} />
        <CouponBlock {...block} kind="online" coupons={online?.slice(0, 1)} />
        <View style={{ backgroundColor: partner.background }}>
          <CouponBlock {...block} kind="online" coupons={[...(online ?? []), ...(offline ?? [])]} partner={partner} />
          <CouponBlock {...block} kind="offline" coupons={offline} partner={partner} />
        </View>
      </Sample>
      <Sample name="CouponTab" style={styles.tab}>
        {group && <BrandCardWithProducts item={group} />}
        <CouponTab />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({ wide: { gap: 10, marginHorizontal: -16 }, tab: { marginTop: 17 } });
