import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { ProductImage } from '@/device/gallery/ProductImage';
import { YouTubePlayer } from '@/device/gallery/YouTubePlayer';
import { Carousel } from '@/elements/carousel/Carousel';
import { haptics } from '@/elements/haptics';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CarouselPagePagination } from './CarouselPagePagination';
import { FeaturesSection } from './FeaturesSection';
import { ProductGalleryModal } from './ProductGalleryModal';
import { ProductGalleryTabs } from './ProductGalleryTabs';
import { useGallery } from './useGallery';

type Props = {
  images?: MediaGalleryTab[];
  /** Draws a frame around the pictures, and `FeaturesSection` below. */
  isSurgery?: boolean;
  /** The bar at the bottom of the full-screen gallery. */
  footer?: ReactNode;
};

const FADE = { duration: 450 };

/** The pictures and videos at the top of a package's page, grouped by tabs. */
export const ProductGallery = ({ images = [], isSurgery = false, footer }: Props) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const gallery = useGallery();
  const { place, move, carousel, open } = gallery;
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const items = images[place.tab]?.data ?? [];
  const size = isSurgery ? DEVICE_WIDTH - 48 : DEVICE_WIDTH;

  const showTab = (tab: number) => {
    move({ type: 'tabChosen', in: 'inPage', tab });
    opacity.set(withTiming(1, FADE));
  };

  const fadeToTab = (tab: number) => {
    haptics.selectionChange();
    opacity.set(
      withTiming(0, FADE, (isFinished) => {
        if (isFinished) scheduleOnRN(showTab, tab);
      }),
    );
  };

  const press = (page: number) => {
    haptics.softTap();
    open(page);
  };

  return (
    <View style={isSurgery && { marginTop: top + 60, marginBottom: 8 }}>
      {isSurgery && (
        <LinearGradient colors={[colors.gradientBrandStart, colors.gradientBrandEnd]} style={styles.label}>
          <Text text="VUduza" variant="light" weight="bold" />
        </LinearGradient>
      )}
      {items.length === 0 ? (
        <Picture source={null} style={[{ width: size, height: size }, isSurgery && styles.framed]} />
      ) : (
        <Animated.View style={[isSurgery && styles.framed, fade]}>
          <Carousel
            key={place.tab}
            ref={carousel}
            data={items}
            width={size}
            height={size}
            onSettle={(page) => move({ type: 'pageShown', in: 'inPage', tab: place.tab, page })}
            renderItem={(item, index) =>
              'video' in item ? (
                <YouTubePlayer url={item.video} width={size} height={size} />
              ) : (
                <Pressable role="button" aria-label={i18n.t('texts.media_gallery')} onPress={() => press(index)}>
                  <ProductImage image={item.image} width={size} height={size} />
                </Pressable>
              )
            }
          />
        </Animated.View>
      )}
      {isSurgery ? (
        <FeaturesSection />
      ) : (
        <LinearGradient
          colors={[colors.gradientImageGalleryStart, colors.gradientPrimaryEnd]}
          pointerEvents="none"
          style={styles.gradient}
        />
      )}
      {items.length > 0 && (
        <CarouselPagePagination
          currentIndex={place.page + 1}
          numberOfIndices={items.length}
          size="base"
          weight="bold"
          containerStyle={[styles.pill, isSurgery && styles.framedPill]}
        />
      )}
      {images.length > 1 && (
        <ProductGalleryTabs
          tabs={images}
          currentTab={place.tab}
          onPress={fadeToTab}
          containerStyle={isSurgery ? styles.framedTabs : styles.tabs}
        />
      )}
      {items.length > 0 && <ProductGalleryModal gallery={gallery} images={images} footer={footer} />}
    </View>
  );
};

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: -16,
    alignSelf: 'center',
    zIndex: 1,
    paddingVertical: 6,
    paddingHorizontal: 20,
    borderRadius: 16,
  },
  framed: { alignSelf: 'center', marginBottom: moderateScale(90, 1), borderRadius: 12, overflow: 'hidden' },
  gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 25 },
  pill: { right: 'auto', left: moderateScale(16), bottom: moderateScale(20) },
  framedPill: { left: moderateScale(36), bottom: moderateScale(158, 1) },
  tabs: { right: moderateScale(16), bottom: moderateScale(20) },
  framedTabs: { right: moderateScale(36), bottom: moderateScale(158, 1) },
});
