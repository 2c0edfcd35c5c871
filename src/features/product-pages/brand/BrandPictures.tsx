import { StyleSheet, View } from 'react-native';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { LinearGradient } from '@/elements/LinearGradient';
import { colors } from '@/elements/theme';
import { SINGLE_IMAGE_CAROUSEL_HEIGHT, SingleImageCarousel } from '../gallery/SingleImageCarousel';
import type { PartnerLook } from './partnerLook';
import { TOP_BRAND_RIBBON_HEIGHT, TopBrandRibbon } from './TopBrandRibbon';

const FADE_HEIGHT = 80;

type Props = { pictures: MediaGalleryTab[]; topSeller: number | undefined; look: PartnerLook };

/** The pictures behind the top of the page. */
export const BrandPictures = ({ pictures, topSeller, look: { fill = colors.fillLight, fade } }: Props) => (
  <View style={styles.box}>
    <SingleImageCarousel data={pictures} backgroundColor={fill} style={{ backgroundColor: fill }} />
    {topSeller ? (
      <View style={styles.ribbon}>
        <TopBrandRibbon position={topSeller} />
      </View>
    ) : null}
    {fade && <LinearGradient colors={[...fade]} pointerEvents="none" style={styles.fade} />}
  </View>
);

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0 },
  ribbon: {
    position: 'absolute',
    left: 16,
    right: 16,
    top: SINGLE_IMAGE_CAROUSEL_HEIGHT - TOP_BRAND_RIBBON_HEIGHT - 24,
    pointerEvents: 'none',
  },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: SINGLE_IMAGE_CAROUSEL_HEIGHT - FADE_HEIGHT / 1.9,
    height: FADE_HEIGHT,
  },
});
