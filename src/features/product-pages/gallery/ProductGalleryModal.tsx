import { type ReactNode, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { GallerySheet } from '@/device/gallery/GallerySheet';
import { MediaGalleryCarousel } from '@/device/gallery/MediaGalleryCarousel';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { haptics } from '@/elements/haptics';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { ProductGalleryModalTabs } from './ProductGalleryModalTabs';
import type { Gallery } from './useGallery';

type Props = {
  gallery: Gallery;
  images: MediaGalleryTab[];
  footer?: ReactNode;
};

/** The full-screen gallery over a page. `gallery.open(page)` opens it. */
export const ProductGalleryModal = ({ gallery: { place, move }, images, footer }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);

  const showTab = (tab: number) => {
    haptics.selectionChange();
    move({ type: 'tabChosen', in: 'fullScreen', tab });
  };

  return (
    <GallerySheet
      ref={sheet}
      isOpen={place.isFullScreen}
      title={i18n.t('texts.media_gallery')}
      hasFooter={footer !== undefined}
      onDismiss={() => move({ type: 'closed' })}
    >
      <ProductGalleryModalTabs tabs={images} currentTab={place.tab} page={place.page} onPress={showTab} />
      <MediaGalleryCarousel
        key={place.tab}
        data={images[place.tab]?.data ?? []}
        page={place.page}
        onChangePage={(page) => move({ type: 'pageShown', in: 'fullScreen', tab: place.tab, page })}
      />
      {footer}
    </GallerySheet>
  );
};
