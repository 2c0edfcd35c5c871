import { StyleSheet, View } from 'react-native';
import type { DiscoverWidgetSchema } from '@/api/home/schemas';
import { itemsOf } from '@/api/itemsOf';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { ProductGrid } from '../highlight/ProductGrid';

/** A campaign with its packages and a button to its page. */
export const CampaignCard = ({ campaign: { id, attributes } }: { campaign: DiscoverWidgetSchema }) => {
  const { i18n } = useI18n();
  const { title, image, packages } = attributes;
  return (
    <View style={styles.card}>
      {image ? (
        <View>
          <Picture source={image} alt={title} style={styles.picture} />
          <LinearGradient
            colors={[colors.gradientDiscoverHighlightsSectionStart, colors.gradientDiscoverHighlightsSectionEnd]}
            pointerEvents="none"
            style={styles.fade}
          />
        </View>
      ) : (
        <Heading text={title} size="lg" style={styles.title} />
      )}
      <Listing name="deals_products" id={`deals_products_${id}`}>
        <ProductGrid packages={itemsOf([packages])} />
      </Listing>
      <View style={styles.foot}>
        <Button
          text={i18n.t('buttons.view_all')}
          variant="discover"
          textSize="lg"
          fullWidth={false}
          to="highlight"
          onPress={() => openRoute('highlight', { screen: 'details', params: { id: Number(id) } })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 8,
    borderRadius: 12,
    backgroundColor: colors.gradientDiscoverHighlightsSectionEnd,
  },
  picture: { height: moderateScale(153), ...roundTop(12) },
  title: { paddingTop: 14, paddingBottom: 12, paddingHorizontal: 14 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 25 },
  foot: { padding: 12 },
});
