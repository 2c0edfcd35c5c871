import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { Carousel } from '@/elements/carousel/Carousel';
import { Picture } from '@/elements/Picture';
import { colors } from '@/elements/theme';
import { CarouselPagePagination } from './CarouselPagePagination';
import { ProductGalleryModal } from './ProductGalleryModal';
import { useGallery } from './useGallery';

type Props = {
  /** The page shows only the first group, the full-screen gallery all. */
  data?: MediaGalleryTab[];
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

const SINGLE_IMAGE_CAROUSEL_WIDTH = DEVICE_WIDTH;
export const SINGLE_IMAGE_CAROUSEL_HEIGHT = DEVICE_WIDTH / 1.78571429;

/** A carousel as wide as the screen. A press on a picture opens the full-screen gallery. */
export const SingleImageCarousel = ({ data = [], backgroundColor = colors.fillLight, style }: Props) => {
  const { i18n } = useI18n();
  const gallery = useGallery();
  const { place, move, carousel, open } = gallery;
  const items = data[0]?.data ?? [];
  if (items.length === 0) return null;

  return (
    <View style={[styles.box, style]}>
      <Carousel
        ref={carousel}
        data={items}
        width={SINGLE_IMAGE_CAROUSEL_WIDTH}
        height={SINGLE_IMAGE_CAROUSEL_HEIGHT}
        onSettle={(page) => move({ type: 'pageShown', in: 'inPage', tab: 0, page })}
        renderItem={(item, index) => (
          <Pressable
            role="button"
            aria-label={i18n.t('texts.media_gallery')}
            onPress={() => open(index)}
            style={[styles.page, { backgroundColor }]}
          >
            {'image' in item && <Picture source={item.image} fallback={null} style={styles.page} />}
          </Pressable>
        )}
      />
      <CarouselPagePagination currentIndex={place.page + 1} numberOfIndices={items.length} />
      <ProductGalleryModal gallery={gallery} images={data} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: SINGLE_IMAGE_CAROUSEL_HEIGHT },
  page: { flex: 1 },
});
