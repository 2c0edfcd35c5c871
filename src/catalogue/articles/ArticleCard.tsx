import { StyleSheet } from 'react-native';
import type { ProductArticleDataSchema } from '@/api/brands/schemas';
import { openRoute } from '@/base/routes/navigation';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { softShadow, whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** An article of the shop's website. Its page offers to ask the AI chat about it. */
export const ArticleCard = ({ title, image, url }: ProductArticleDataSchema) => (
  <PageLink
    to="web_view_modal"
    aria-label={title}
    style={styles.card}
    onPress={() => openRoute('web_view_modal', { url, chat_type: 'article', chat_message: title })}
  >
    <Picture source={image} fallback={null} style={styles.picture} />
    <Text text={title} weight="medium" numberOfLines={2} />
  </PageLink>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 18,
    marginBottom: 10,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingBottom: 19,
    ...whiteCard,
  },
  /** Sticks out above the card. */
  picture: {
    height: moderateScale(180),
    marginTop: -16,
    marginBottom: 16,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
    ...softShadow(8),
  },
});
