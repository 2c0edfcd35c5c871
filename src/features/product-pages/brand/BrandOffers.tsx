import { StyleSheet, View } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { colors } from '@/elements/theme';
import { TripleBannerCarousel } from '../gallery/TripleBannerCarousel';
import { PlaceCoupons } from '../place/PlaceCoupons';
import type { PartnerLook } from './partnerLook';
import type { Brand } from './useBrand';

type Props = { brand: Brand; banners: BannerSchema[]; look: PartnerLook };

/** The brand's current coupons and campaigns. */
export const BrandOffers = ({ brand, banners, look }: Props) => {
  const { i18n } = useI18n();
  const { background, fill, text } = look;
  const { online_coupons: coupons } = brand.attributes;
  if (!coupons?.length && banners.length === 0) return null;
  return (
    <View style={[styles.panel, fill !== undefined && { backgroundColor: fill }]}>
      <PlaceCoupons
        kind="online"
        coupons={coupons}
        place={{ brand_id: Number(brand.id) }}
        partner={look.isPartner ? look : undefined}
      />
      <TripleBannerCarousel
        data={banners}
        title={i18n.t('texts.campaign')}
        preferredTextColor={text}
        backgroundColor={fill}
        style={[styles.banners, background !== undefined && { backgroundColor: background }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { gap: 8, paddingVertical: 8, backgroundColor: colors.fillPrimary },
  banners: { paddingVertical: 16, backgroundColor: colors.fillLight },
});
