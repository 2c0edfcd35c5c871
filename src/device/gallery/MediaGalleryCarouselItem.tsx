import { DEVICE_WIDTH } from '@/base/config';
import type { MediaItem } from './media';
import { ProductImage } from './ProductImage';
import { YouTubePlayer } from './YouTubePlayer';

type Props = {
  item: MediaItem;
  isCurrent: boolean;
  /** Whether a picture can be zoomed now. */
  isReady: boolean;
};

/** A picture or a video, in a square as wide as the screen. */
export const MediaGalleryCarouselItem = ({ item, isCurrent, isReady }: Props) =>
  'video' in item ? (
    // The new key stops the video when the user moves to another page.
    <YouTubePlayer key={String(isCurrent)} url={item.video} />
  ) : (
    <ProductImage
      image={item.image}
      width={DEVICE_WIDTH}
      height={DEVICE_WIDTH}
      isBackgroundDark
      zoomable
      isReady={isReady}
    />
  );
