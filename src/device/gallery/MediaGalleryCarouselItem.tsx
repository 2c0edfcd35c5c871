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

/** A square as wide as the window. */
export const MediaGalleryCarouselItem = ({ item, isCurrent, isReady }: Props) =>
  'video' in item ? (
    // Made anew, and so stopped, when another page is chosen.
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
