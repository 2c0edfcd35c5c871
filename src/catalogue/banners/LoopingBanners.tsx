import { useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { Carousel, type CarouselRef } from '@/elements/carousel/Carousel';
import { CarouselPagination } from '@/elements/carousel/CarouselPagination';
import { BANNER_CAROUSEL_HEIGHT, BANNER_CAROUSEL_WIDTH, SingleBannerCarouselItem } from './SingleBannerCarouselItem';

export type BannersProps = { data: BannerSchema[]; autoPlay?: boolean; autoPlayInterval?: number };

/** An endless carousel of two or more banners, with pagination dots. */
export const LoopingBanners = ({ data, autoPlay, autoPlayInterval }: BannersProps) => {
  const carousel = useRef<CarouselRef>(null);
  const progress = useSharedValue(0);
  return (
    <View>
      <Carousel
        ref={carousel}
        data={data}
        autoPlay={autoPlay}
        autoPlayInterval={autoPlayInterval}
        width={BANNER_CAROUSEL_WIDTH}
        height={BANNER_CAROUSEL_HEIGHT}
        progress={progress}
        renderItem={(item) => <SingleBannerCarouselItem item={item} />}
      />
      <CarouselPagination
        count={data.length}
        progress={progress}
        style={{ position: 'absolute', bottom: 10 }}
        onPress={(index) => carousel.current?.scrollTo(index)}
      />
    </View>
  );
};
