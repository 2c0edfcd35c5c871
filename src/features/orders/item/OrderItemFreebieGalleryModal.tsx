import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { GallerySheet } from '@/device/gallery/GallerySheet';
import { MediaGalleryCarousel } from '@/device/gallery/MediaGalleryCarousel';
import { Loader } from '@/elements/Loader';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { useFreebieImages } from '../orderQueries';

type Props = { slug: string; isOpen: boolean; onClose: () => void };

/** Pictures of the free gift that came with an item. */
export const OrderItemFreebieGalleryModal = ({ slug, isOpen, onClose }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);
  const [page, setPage] = useState(0);
  const { data, isError, isLoading } = useFreebieImages(slug, isOpen);
  const images = data?.images ?? [];
  const close = () => {
    setPage(0);
    onClose();
  };
  return (
    <GallerySheet ref={sheet} isOpen={isOpen} title={i18n.t('freebie.freebie')} onDismiss={close}>
      {images.length > 0 && <MediaGalleryCarousel data={images} page={page} onChangePage={setPage} />}
      {isLoading && <Loader size="large" color={colors.fillLight} style={styles.loader} />}
      {isError && !data && <Picture source={null} style={styles.missing} />}
    </GallerySheet>
  );
};

const SIDE = moderateScale(375);

const styles = StyleSheet.create({
  loader: { flex: 1, justifyContent: 'center' },
  missing: { alignSelf: 'center', marginTop: moderateScale(120), width: SIDE, height: SIDE },
});
