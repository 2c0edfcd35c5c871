/*
 * Draws a titled row of banner pictures for one topic, and nothing if the topic has no banners.
 * The `kind` picks both the corner's colour and the title, while each banner's attributes give the
 * picture, the page it links to and the target that a press opens.
 */
import { StyleSheet, View } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { pageOf, pushTarget } from '@/catalogue/redirects';
import { Heading } from '@/elements/Heading';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { CornerPicture } from './CornerPicture';
import { shelfStyles } from './shelfStyles';

/**
 * The keys are also the allowed kinds. A new one needs a text named `texts.` plus the key, because
 * the title is looked up that way.
 */
const COLORS = { health: colors.fillBrand, beauty: colors.gradientPriceOnePriceStart, dental: colors.fillBrand };

type HighlightKind = keyof typeof COLORS;

type Props = { kind: HighlightKind; banners: BannerSchema[] | undefined };

/** Campaigns about one topic, three of them side by side. */
export const HighlightsCarousel = ({ kind, banners }: Props) => {
  const { i18n } = useI18n();
  if (!banners?.length) return null;
  const title = i18n.t(`texts.${kind}`);
  return (
    <View style={shelfStyles.shelf}>
      <CornerPicture color={COLORS[kind]} />
      <Heading text={title} weight="bold" style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {banners.map(({ id, attributes }, index) => (
          <PageLink
            key={id}
            to={pageOf(attributes)}
            aria-label={`${title} ${index + 1}`}
            style={styles.card}
            onPress={() => pushTarget(attributes)}
          >
            <Picture source={attributes.image} contentFit="contain" style={styles.picture} />
          </PageLink>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The 88 points cover the shelf's margins (24), the row's padding (28), two gaps (20) and 16 to
 * spare. On a screen 390 wide a card is about 100.7 wide and 110.6 high, and the edge of a fourth
 * card shows.
 */
const WIDTH = (DEVICE_WIDTH - 88) / 3;

const styles = StyleSheet.create({
  title: { paddingHorizontal: 14 },
  row: { gap: 10, paddingHorizontal: 14, paddingVertical: 4 },
  card: {
    width: WIDTH,
    height: WIDTH / 0.91,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.fillPrimary,
  },
  picture: { flex: 1, borderRadius: 8 },
});
