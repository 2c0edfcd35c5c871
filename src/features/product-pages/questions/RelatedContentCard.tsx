/*
 * Shows an article as a picture with a title of at most two lines, on a gradient from the product
 * theme. A press opens the article's address in the web view modal.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/**
 * `ReviewsAndQuestions` spreads an article's attributes into these props, so the names have to
 * stay those of the response.
 */
type Props = { title: string; url: string; cover_image?: string };

/** An article related to the package. */
export const RelatedContentCard = ({ title, url, cover_image }: Props) => {
  const theme = useProductThemeVariant();
  // The label carries the whole title, even when the visible one is cut after two lines. The
  // gradient has to come before the picture, or it would be drawn over it.
  return (
    <PageLink
      to="web_view_modal"
      aria-label={title}
      style={styles.tile}
      onPress={() => openRoute('web_view_modal', { url })}
    >
      <LinearGradient colors={theme.relatedContentCardGradient} pointerEvents="none" style={styles.background} />
      <Picture source={cover_image} fallback={null} style={styles.picture} />
      <Text text={title} size="sm" weight="medium" variant={theme.textPrimaryVariant} numberOfLines={2} />
    </PageLink>
  );
};

/**
 * The tile has no padding at the top: the picture starts at 0 and the background at 14.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1, gap: 14, paddingHorizontal: 14, paddingBottom: 16 },
  /** Starts below the picture's top, so that the picture stands out. */
  background: { position: 'absolute', top: 14, bottom: 0, left: 0, right: 0, borderRadius: 8 },
  picture: { height: moderateScale(124), borderRadius: 8, backgroundColor: colors.fillQuinary, ...softShadow(8) },
});
