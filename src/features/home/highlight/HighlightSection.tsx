/*
 * Draws one part of a campaign as two stacked pieces: a coloured head with texts and picture, and
 * a body with the product grid and an optional button to all products. Both pieces get the same
 * section and template, and either can drop out: the head without texts, the body without anything
 * to offer. The buttons pass only the section's id to the modals they open.
 */
import { StyleSheet, View } from 'react-native';
import type { HighlightSectionSchema, HighlightTemplateSchema } from '@/api/highlights/schemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { backgroundStyle, textColorStyle } from './colors';
import { ProductGrid } from './ProductGrid';

/**
 * Shared by the section and its head, so the section hands on its props as they are.
 */
type Props = { section: HighlightSectionSchema; template: Partial<HighlightTemplateSchema> };

const SectionHead = ({ section: { id, attributes }, template }: Props) => {
  const { i18n } = useI18n();
  const { name, description, product_introduction, section_image_url } = attributes;
  // A picture alone is not enough for a head: without a name, description or introduction it is
  // not drawn either.
  if (!name && !description && !product_introduction) return null;
  const dark = textColorStyle(template.secondary_dark_color);
  // The campaign's background comes last in the list and so replaces the default one. The
  // introduction's text isn't shown here; it only decides whether the button to the modal appears.
  return (
    <View style={[styles.head, backgroundStyle(template.secondary_regular_color)]}>
      <View style={styles.texts}>
        {name ? <Heading text={name} size="xxl" style={dark} /> : null}
        {description ? <Text text={description} size="xs" style={dark} /> : null}
        {product_introduction && (
          <Button
            text={i18n.t('buttons.view_more_information')}
            variant="light"
            size="xs"
            textSize="xs"
            fullWidth={false}
            after={<Icon name="arrowStrokeRight" size={8} variant="brand" />}
            style={styles.more}
            to="section_full_info_modal"
            onPress={() => openRoute('section_full_info_modal', { section_id: Number(id) })}
          />
        )}
      </View>
      {section_image_url ? <Picture source={section_image_url} fallback={null} style={styles.picture} /> : null}
    </View>
  );
};

/** A part of a campaign: its heading and its packages. */
export const HighlightSection = ({ section, template }: Props) => {
  const { i18n } = useI18n();
  const { id, attributes } = section;
  // A section without packages gets an empty list, so the grid and the length check below need no
  // special case.
  const packages = attributes.packages?.data ?? [];
  // The body is hidden only if there are no packages and no `view_all`; with `view_all` alone it
  // still shows its button. Hiding is done by style, so the listing stays mounted. In all other
  // cases the expression is `false`, which a style list ignores.
  return (
    <View style={styles.section}>
      <SectionHead section={section} template={template} />
      <LinearGradient
        colors={[colors.gradientHighlightSectionStart, colors.gradientHighlightSectionEnd]}
        style={[styles.body, packages.length === 0 && !attributes.view_all && styles.bare]}
      >
        {/* Spelled like this in the analytics reports, too. */}
        <Listing name="highligh_products" id={`highligh_products_${id}`}>
          <ProductGrid packages={packages} />
        </Listing>
        {attributes.view_all && (
          <Button
            text={i18n.t('buttons.view_all_products')}
            variant="light"
            fullWidth={false}
            style={styles.all}
            to="packages_modal"
            onPress={() => openRoute('packages_modal', { section_id: Number(id) })}
          />
        )}
      </LinearGradient>
    </View>
  );
};

/**
 * The body is pulled up by 10 over the head. The head's bottom padding of 26 allows for that: 16
 * stay visible, the same as at its top.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: 12, marginTop: 20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 14,
    paddingBottom: 26,
    ...roundTop(12),
    overflow: 'hidden',
    backgroundColor: colors.fillPrimary,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  more: { marginTop: 4 },
  picture: { width: moderateScale(100), height: moderateScale(168), borderRadius: 8 },
  /** Overlaps the lower edge of the head. */
  body: { marginTop: -10, paddingTop: 12, paddingBottom: 16, borderRadius: 12, ...softShadow(8, 1) },
  bare: { display: 'none' },
  all: { alignSelf: 'center', marginTop: 14 },
});
