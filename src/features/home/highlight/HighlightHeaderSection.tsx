/*
 * Draws the top of a campaign: its texts in a column on the left and, if there is a hero picture,
 * that picture on the right in front of a coloured arch. Each text is optional and leaves no gap
 * when it is missing. The hero lies outside the normal layout, so the texts make room for it
 * through padding alone.
 */
import { StyleSheet, View } from 'react-native';
import type { HighlightTemplateSchema } from '@/api/highlights/schemas';
import { Price } from '@/catalogue/Price';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { textColorStyle } from './colors';

/**
 * Used twice: as the hero's width and, plus 8, as the right padding of the texts, 188 in all. Both
 * must change together or the texts run into the picture.
 */
const HERO = 180;

/**
 * Any field may be missing, so each one is checked before it is drawn.
 */
type Template = Partial<HighlightTemplateSchema>;

/** The campaign's picture in front of an arch in its colours. */
const Hero = ({ hero_image_url, primary_dark_color, primary_regular_color }: Template) => (
  <View style={styles.hero}>
    {primary_dark_color && primary_regular_color && (
      <LinearGradient
        colors={[primary_dark_color, primary_regular_color]}
        locations={[0.1, 1]}
        pointerEvents="none"
        style={styles.arch}
      />
    )}
    <Picture source={hero_image_url} fallback={null} contentFit="contain" style={styles.picture} />
  </View>
);

/** A campaign's title, description and price. */
export const HighlightHeaderSection = ({ template }: { template: Template }) => {
  const { subheader, header, description, price, price_label_top, price_label_bottom } = template;
  // `undefined` without a campaign colour, so the heading and the price keep their own.
  const dark = textColorStyle(template.primary_dark_color);
  // `withHero` comes after `head` because its padding must replace the 25%. The labels above and
  // below the price are checked separately from it, so they can appear without a price.
  return (
    <View style={[styles.head, template.hero_image_url ? styles.withHero : undefined]}>
      {template.hero_image_url ? <Hero {...template} /> : null}
      <View style={styles.texts}>
        {subheader ? (
          <Text text={subheader} size="lg" weight="semibold" style={textColorStyle(template.primary_light_color)} />
        ) : null}
        {header ? <Heading text={header} size="xxxl" style={dark} /> : null}
        {description ? <Text text={description} size="xs" style={styles.description} /> : null}
        {price_label_top ? <Text text={price_label_top} size="xs" /> : null}
        {price ? (
          <Price
            price={price}
            priceSize="2xxl"
            currencySize="xl"
            priceStyle={[styles.price, dark]}
            currencyStyle={dark}
          />
        ) : null}
        {price_label_bottom ? <Text text={price_label_bottom} size="xs" /> : null}
      </View>
    </View>
  );
};

/**
 * The hero is 300 high and anchored to the bottom, so it may reach above a shorter head. Its arch
 * takes 70%, or 210; the picture ends at 25 + 175 = 200, just below the top of the arch.
 */
const styles = StyleSheet.create({
  head: { marginTop: 20, paddingLeft: 12, paddingRight: '25%' },
  // Keeps the texts clear of the arch.
  withHero: { minHeight: moderateScale(210, 1), paddingRight: HERO + 8 },
  texts: { alignItems: 'flex-start', gap: 4 },
  description: { maxWidth: moderateScale(190) },
  price: { fontVariant: ['tabular-nums'] },
  hero: { position: 'absolute', right: 0, bottom: 0, width: HERO, height: 300 },
  arch: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '70%', ...roundTop(150) },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 25, height: 175 },
});
