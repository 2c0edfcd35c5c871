import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { BottomSheet, type BottomSheetRef } from '@/elements/BottomSheet';
import { haptics } from '@/elements/haptics';
import { GalleryRow } from '@/elements/modal/GalleryRow';
import { LightTheme } from '@/elements/theme';
import { SystemBars } from '@/platform/systemBars/SystemBars';
import { MediaGalleryCarousel } from './MediaGalleryCarousel';
import type { MediaGalleryTab } from './media';
import { ProductGalleryModalTabs } from './ProductGalleryModalTabs';
import './texts';
import type { Gallery } from './useGallery';

type Props = {
  gallery: Gallery;
  images: MediaGalleryTab[];
  onClose?: () => void;
  /** Stands at the bottom; what it gets closes the gallery and resolves when that is done. */
  footer?: (close: () => Promise<void>) => ReactNode;
};

/** The full-screen gallery over a page: `gallery.open(page)` brings it up. */
export const ProductGalleryModal = ({ gallery: { place, move }, images, onClose, footer }: Props) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const afterClosing = useRef<() => void>(undefined);

  useEffect(() => {
    if (place.isFullScreen) sheet.current?.present();
  }, [place.isFullScreen]);

  const showTab = (tab: number) => {
    haptics.selectionChange();
    move({ type: 'tabChosen', in: 'fullScreen', tab });
  };

  const close = () => sheet.current?.close();

  const closeAndWait = () =>
    new Promise<void>((done) => {
      afterClosing.current = done;
      close();
    });

  const finish = () => {
    move({ type: 'closed' });
    onClose?.();
    afterClosing.current?.();
  };

  return (
    <>
      {place.isFullScreen && <SystemBars style="light" />}
      <BottomSheet
        ref={sheet}
        snapPoints={['100%']}
        enablePanDownToClose={false}
        enableContentPanningGesture={false}
        handleComponent={null}
        backdropProps={{ opacity: 1 }}
        backgroundStyle={styles.ground}
        onDismiss={finish}
      >
        <View style={[styles.column, { paddingTop: Math.max(0, top - 10), paddingBottom: footer ? 0 : bottom }]}>
          <GalleryRow title={i18n.t('texts.media_gallery')} onPressBack={close} />
          <ProductGalleryModalTabs tabs={images} currentTab={place.tab} page={place.page} onPress={showTab} />
          <MediaGalleryCarousel
            key={place.tab}
            data={images[place.tab]?.data ?? []}
            page={place.page}
            onChangePage={(page) => move({ type: 'pageShown', in: 'fullScreen', tab: place.tab, page })}
          />
          {footer?.(closeAndWait)}
        </View>
      </BottomSheet>
    </>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: LightTheme.colors.borderPrimary, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  column: { flex: 1 },
});
