import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { Carousel, type CarouselRef } from '@/elements/carousel/Carousel';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { MediaGalleryCarouselItem } from './MediaGalleryCarouselItem';
import { MediaThumbnails } from './MediaThumbnails';
import type { MediaItem } from './media';

type Props = {
  data: MediaItem[];
  page: number;
  onChangePage: (page: number) => void;
};

/** A carousel above a strip of thumbnails. It starts at `page`; a later change from outside doesn't scroll it. */
export const MediaGalleryCarousel = ({ data, page, onChangePage }: Props) => {
  const carousel = useRef<CarouselRef>(null);
  const [height, setHeight] = useState(0);
  const [isMoving, setMoving] = useState(false);

  const settle = (index: number) => {
    setMoving(false);
    onChangePage(index);
  };

  const choose = (index: number) => {
    onChangePage(index);
    carousel.current?.scrollTo(index);
  };

  return (
    <View style={styles.fill}>
      <View style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {/* The page's own toasts would be hidden behind the gallery. */}
        <ToastProvider>
          {height > 0 && (
            <Carousel
              ref={carousel}
              data={data}
              defaultIndex={page}
              width={DEVICE_WIDTH}
              height={height}
              onMove={() => setMoving(true)}
              onSettle={settle}
              renderItem={(item, index) => (
                <View style={styles.page}>
                  <MediaGalleryCarouselItem item={item} isCurrent={index === page} isReady={!isMoving} />
                </View>
              )}
            />
          )}
        </ToastProvider>
      </View>
      <MediaThumbnails data={data} page={page} onPress={choose} />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, justifyContent: 'center' },
});
