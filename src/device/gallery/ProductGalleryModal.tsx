import { type ReactNode, useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/BottomSheet';
import { haptics } from '@/elements/haptics';
import { GallerySheet } from './GallerySheet';
import { MediaGalleryCarousel } from './MediaGalleryCarousel';
import type { MediaGalleryTab } from './media';
import { ProductGalleryModalTabs } from './ProductGalleryModalTabs';
import type { Gallery } from './useGallery';

type Props = {
  gallery: Gallery;
  images: MediaGalleryTab[];
  /** Stands at the bottom; what it gets closes the gallery and resolves when that is done. */
  footer?: (close: () => Promise<void>) => ReactNode;
};

/** The full-screen gallery over a page: `gallery.open(page)` brings it up. */
export const ProductGalleryModal = ({ gallery: { place, move }, images, footer }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const afterClosing = useRef<() => void>(undefined);

  const showTab = (tab: number) => {
    haptics.selectionChange();
    move({ type: 'tabChosen', in: 'fullScreen', tab });
  };

  const closeAndWait = () =>
    new Promise<void>((done) => {
      afterClosing.current = done;
      sheet.current?.dismiss();
    });

  const finish = () => {
    move({ type: 'closed' });
    afterClosing.current?.();
  };

  return (
    <GallerySheet
      ref={sheet}
      isOpen={place.isFullScreen}
      title={i18n.t('texts.media_gallery')}
      hasFooter={footer !== undefined}
      onDismiss={finish}
    >
      <ProductGalleryModalTabs tabs={images} currentTab={place.tab} page={place.page} onPress={showTab} />
      <MediaGalleryCarousel
        key={place.tab}
        data={images[place.tab]?.data ?? []}
        page={place.page}
        onChangePage={(page) => move({ type: 'pageShown', in: 'fullScreen', tab: place.tab, page })}
      />
      {footer?.(closeAndWait)}
    </GallerySheet>
  );
};
