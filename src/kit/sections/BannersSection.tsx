import { StyleSheet } from 'react-native';
import { useHome } from '@/api/home/useHome';
import { itemsOf } from '@/api/itemsOf';
import { SingleBannerCarousel } from '@/catalogue/banners/SingleBannerCarousel';
import { SingleBannerCarouselItem } from '@/catalogue/banners/SingleBannerCarouselItem';
import { Loader } from '@/elements/Loader';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

/** Banners, taken from the home. */
export const BannersSection = () => {
  const { data } = useHome();
  if (!data) return <Loader />;
  const banners = itemsOf([data.pages[0]?.meta?.app_home_screen?.data?.attributes.banners]);
  return (
    <>
      <Sample name="SingleBannerCarousel, by itself">
        <SingleBannerCarousel data={banners} autoPlay autoPlayInterval={3500} style={styles.wide} />
      </Sample>
      <Sample name="by hand">
        <SingleBannerCarousel data={banners.slice(0, 2)} style={styles.wide} />
      </Sample>
      <Sample name="one">
        <SingleBannerCarousel data={banners.slice(0, 1)} autoPlay style={styles.wide} />
      </Sample>
      <Sample name="SingleBannerCarouselItem">
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.wide}>
          {banners.map((banner) => (
            <SingleBannerCarouselItem key={banner.id} item={banner} radius={8} style={styles.small} />
          ))}
          <SingleBannerCarouselItem
            item={{ id: 'bare', type: 'banners', attributes: {} }}
            backgroundColor={colors.fillSkin}
            radius={8}
            style={styles.small}
          />
        </ScrollView>
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  small: { width: 220, height: 92, paddingRight: 0 },
});
