import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { PlainList } from '@/elements/lists/PlainList';
import { pressedState } from '@/elements/pressedState';
import { colors } from '@/elements/theme';
import type { MediaItem } from './media';
import { ProductImage } from './ProductImage';
import { extractThumbnailUrl, extractVideoId } from './youTubeLinks';

type Props = { data: MediaItem[]; page: number; onPress: (page: number) => void };

const BORDER = 3;
const SIDE = 64 + 2 * BORDER;
const GAP = 4;

const previewOf = (item: MediaItem) => {
  if ('image' in item) return item.image;
  const id = extractVideoId(item.video);
  return id && extractThumbnailUrl(id);
};

/** A strip of thumbnails that keeps the current one in the middle. */
export const MediaThumbnails = ({ data, page, onPress }: Props) => {
  const strip = useRef<PlainList<MediaItem>>(null);

  const centre = (animated: boolean) => {
    if (page < data.length) strip.current?.scrollToIndex({ index: page, viewPosition: 0.5, animated });
  };
  useEffect(() => centre(true), [page]);

  return (
    <PlainList
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={data}
      extraData={page}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: SIDE + GAP, offset: (SIDE + GAP) * index, index })}
      onLayout={() => centre(false)}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          aria-label={`${index + 1} / ${data.length}`}
          {...pressedState(index === page)}
          onPress={() => onPress(index)}
          disabled={index === page}
          style={styles.tile}
        >
          <ProductImage
            image={previewOf(item)}
            width={SIDE}
            height={SIDE}
            isBackgroundDark
            style={[styles.picture, index === page && styles.chosen]}
          />
        </Pressable>
      )}
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    />
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: colors.glassDark },
  tiles: { paddingVertical: 16, paddingHorizontal: 8 },
  tile: { marginRight: GAP },
  picture: { borderWidth: BORDER, borderColor: 'transparent' },
  chosen: { borderColor: colors.borderBrand },
});
