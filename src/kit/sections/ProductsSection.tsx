import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { BadgesCarousel } from '@/catalogue/badges/BadgesCarousel';
import { SingleBannerCarousel } from '@/catalogue/banners/SingleBannerCarousel';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { FilterBadge } from '@/catalogue/filterBadges/FilterBadge';
import { FilterBadges } from '@/catalogue/filterBadges/FilterBadges';
import { HtmlText } from '@/catalogue/HtmlText';
import { Price } from '@/catalogue/Price';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { Loader } from '@/elements/Loader';
import { Sample } from '../Sample';

const OPTIONS = [
  'up_and_coming_brand',
  'easy_to_get_to',
  'famous_doctors',
  'doctor_at_clinic',
  'celebrity_customers',
  'parking',
  'users_voice',
  'new_branch_opening',
  'new_technologies',
  'closes',
  'no_upsell_tactics',
  'quic_queue',
  'female_doctor',
  'medical_certificate',
];

const HTML =
  '<h3>What is included</h3><p>A check-up, <b>cleaning</b> and <a href="https://example.com">whitening</a>.</p><ul><li>Cleaning</li><li>Polishing</li></ul><p class="in-app__hide">never shown</p><script>alert(1)</script>';

/** What the shop's lists are made of, with the sandbox's real packages. */
export const ProductsSection = () => {
  const { data: home } = useQuery({
    queryKey: ['kit', 'home'],
    queryFn: () => apiClient.get('/api/v3/home', { queries: { page: 1 } }),
  });
  if (!home) return <Loader />;
  const screen = home.meta.app_home_screen?.data.attributes;
  const products = screen?.discount_campaign?.data.attributes.packages.data ?? [];
  return (
    <>
      <Sample name="Price" row>
        <Price price={1500} />
        <Price price={1234.567} variant="new" priceSize="lg" />
        <Price price={2000} variant="old" inlinePriceCurrency />
        <Price price={900} variant="cash" inlinePriceCurrency />
        <Price price={1000} minPrecision={2} variant="default_thin" />
      </Sample>
      <Sample name="CompactProductsCarousel">
        <CompactProductsCarousel data={products} cardVariant="skin" />
        <CompactProductsCarousel data={products} cardVariant="qx_care" />
      </Sample>
      <Sample name="ProductImageCard" row>
        {['Campaign', 'Exclusive', 'One Price', 'Regular'].map((type) => (
          <ProductImageCard
            key={type}
            type={type}
            image={{ uri: products[0]?.attributes.image ?? '' }}
            width={76}
            height={76}
          />
        ))}
        <ProductImageCard visible={false} type="Campaign" image={{ uri: products[0]?.attributes.image ?? '' }} />
        <ProductImageCard />
      </Sample>
      <Sample name="BadgesCarousel">
        <BadgesCarousel
          topProduct={3}
          coupon="100"
          review="So gentle!"
          freebie="Toothbrush"
          labels={[{ text: 'No pain' }]}
        />
        <BadgesCarousel variant="large" fullWidth topProduct={3} coupon="100" freebie="Toothbrush" />
      </Sample>
      <Sample name="SingleBannerCarousel">
        <View style={{ marginHorizontal: -16 }}>
          <SingleBannerCarousel data={screen?.banners?.data ?? []} autoPlay autoPlayInterval={3500} />
        </View>
      </Sample>
      <Sample name="FilterBadges">
        <FilterBadges>
          {OPTIONS.map((name, index) => (
            <FilterBadge key={name} name={name} text={name} active={index % 3 === 0} onPress={() => {}} />
          ))}
        </FilterBadges>
      </Sample>
      <Sample name="HtmlText">
        <HtmlText text={HTML} />
      </Sample>
    </>
  );
};
