/*
 * Renders a featured tag as a coloured card: a header with its name and a link to view all, above
 * a carousel of its packages. The card's data comes from `section.attributes`, with the tag nested
 * one level deeper. One target object serves both the link's address and the press, so the two
 * lead to the same place.
 */
import { StyleSheet, View } from 'react-native';
import type { TagCarouselSchema } from '@/api/catalogue/schemas';
import { itemsOf } from '@/api/itemsOf';
import { useI18n } from '@/base/texts/useI18n';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { Listing } from '@/catalogue/Listing';
import { pageOf, pushTarget } from '@/catalogue/redirects';
import { tagColors } from '@/catalogue/tagColors';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SectionPicture } from './pictures/SectionPicture';

/** A tag that the shop features, with some of its packages. */
export const TagSection = ({ section }: { section: TagCarouselSchema }) => {
  const { i18n } = useI18n();
  const { display_name, color, category_tag, redirect } = section.attributes;
  // The tag may be missing. The empty object then leaves `id` and `tag` undefined, and the
  // carousel is built from an undefined package list instead of throwing here.
  const { id, attributes: tag } = category_tag?.data ?? {};
  const { start, end } = tagColors(color);
  // A redirect set on the section wins. Without one the link goes to the tag itself: an `id` of
  // "12" gives `{ type: 'CategoryTag', id: 12 }`.
  const target = { redirect: redirect ?? { type: 'CategoryTag', id: Number(id) } };
  const page = pageOf(target);
  // The gradient's end colour is also the card's plain background, beneath the gradient that fills
  // it. The gradient and the picture come first so that the header and carousel are drawn over
  // them.
  return (
    <View style={[styles.section, { backgroundColor: end }]}>
      <LinearGradient colors={[start, end]} angle={90} pointerEvents="none" style={StyleSheet.absoluteFill} />
      <SectionPicture style={styles.picture} />
      <View style={styles.header}>
        <Heading text={display_name} size="base" variant="light" numberOfLines={1} style={styles.title} />
        <IconButton styleContainer={styles.parts} to={page} onPress={() => pushTarget(target)}>
          <Text text={i18n.t('buttons.view_all')} variant="light" />
          <Icon name="arrowRightCircle" size={17} variant="light" />
        </IconButton>
      </View>
      <Listing name="category_tags_products" id={`category_tags_products_category_page_${id}`}>
        <CompactProductsCarousel
          data={itemsOf([tag?.packages])}
          cardVariant="skin"
          style={styles.products}
          itemFakeStyle={styles.end}
        />
      </Listing>
    </View>
  );
};

/**
 * `overflow: 'hidden'` on the section cuts the gradient and the corner picture to the rounded
 * edge, and on `products` it does the same for cards that scroll past the side. `title` takes the
 * free width, so a long name is cut to one line before it can push the link away.
 */
const styles = StyleSheet.create({
  section: {
    marginHorizontal: 12,
    marginBottom: 10,
    paddingHorizontal: 9,
    paddingBottom: 5,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, right: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    paddingBottom: 9,
    paddingLeft: 5,
    paddingRight: 4,
  },
  title: { flex: 1 },
  parts: { gap: 6 },
  products: { paddingVertical: 10, borderRadius: 8, backgroundColor: colors.fillLight, overflow: 'hidden' },
  end: { width: 8 },
});
