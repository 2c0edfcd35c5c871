import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { fetchProduct } from '@/api/packages/fetchProduct';
import { useI18n } from '@/base/texts/useI18n';
import { transformMediaData } from '@/device/gallery/media';
import { colors } from '@/elements/theme';
import { ProductGallery } from '@/features/product-pages/gallery/ProductGallery';
import { SingleImageCarousel } from '@/features/product-pages/gallery/SingleImageCarousel';
import { TripleBannerCarousel } from '@/features/product-pages/gallery/TripleBannerCarousel';
import { Sample } from '../Sample';

const BRAND = 2001;
const FILMED = 200101;
const SURGERY = 209209;

const Product = ({ id }: { id: number }) => {
  const { lang } = useI18n();
  const { data } = useQuery({
    queryKey: ['kit', 'product', id, lang],
    queryFn: () => fetchProduct(id),
  });
  if (!data) return null;
  const { media, isSurgery } = data.data.attributes;
  return <ProductGallery images={transformMediaData(media, ['package', 'brand', 'review'])} isSurgery={isSurgery} />;
};

const Brand = () => {
  const { lang } = useI18n();
  const { data: brand } = useQuery({
    queryKey: ['kit', 'brand', lang],
    queryFn: () => apiClient.get('/api/v3/brands/:id', { params: { id: BRAND } }),
  });
  return brand && <SingleImageCarousel data={transformMediaData(brand.data.attributes.media ?? {}, ['brand'])} />;
};

const Banners = () => {
  const { i18n, lang } = useI18n();
  const { data: banners } = useQuery({
    queryKey: ['kit', 'brand banners', lang],
    queryFn: () =>
      apiClient.get('/api/v3/brands/:id/banners', { params: { id: BRAND }, queries: { banner_type: 'shop_carousel' } }),
  });
  return <TripleBannerCarousel title={i18n.t('texts.campaign')} data={banners?.data} />;
};

export const GallerySection = () => (
  <View style={styles.wide}>
    <Sample name="package">
      <Product id={FILMED} />
    </Sample>
    <Sample name="surgery">
      <View style={styles.dark}>
        <Product id={SURGERY} />
      </View>
    </Sample>
    <Sample name="brand">
      <Brand />
    </Sample>
    <Sample name="banners">
      <Banners />
    </Sample>
    <Sample name="package without media">
      <ProductGallery />
    </Sample>
  </View>
);

const styles = StyleSheet.create({
  // The galleries are as wide as the window: the page's margins would cut them off.
  wide: { marginHorizontal: -16, gap: 20 },
  dark: { backgroundColor: colors.fillObsidian },
});
