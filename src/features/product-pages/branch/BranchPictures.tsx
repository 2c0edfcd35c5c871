import { Pressable, StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { Picture } from '@/elements/Picture';
import { ScrollView } from '@/elements/ScrollView';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { ProductGalleryModal } from '../gallery/ProductGalleryModal';
import { useGallery } from '../gallery/useGallery';

/** A row of a branch's pictures. A press on one opens the full-screen gallery. */
export const BranchPictures = ({ media }: { media: MediaGalleryTab[] }) => {
  const { i18n } = useI18n();
  const gallery = useGallery();
  const pictures = media[0]?.data ?? [];
  if (pictures.length === 0) return null;
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {pictures.map(
          (item, index) =>
            'image' in item && (
              <Pressable
                key={item.image}
                role="button"
                aria-label={i18n.t('texts.media_gallery')}
                style={styles.frame}
                onPress={() => gallery.open(index)}
              >
                <Picture source={item.image} fallback={null} style={styles.picture} />
              </Pressable>
            ),
        )}
      </ScrollView>
      <ProductGalleryModal gallery={gallery} images={media} />
    </>
  );
};

const WIDTH = DEVICE_WIDTH / 2.36 - 20;

const styles = StyleSheet.create({
  strip: { gap: 4, paddingHorizontal: 14, paddingVertical: 8 },
  frame: {
    width: WIDTH,
    height: WIDTH / 1.8,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
    ...softShadow(4, 1),
  },
  picture: { flex: 1, borderRadius: 8 },
});
