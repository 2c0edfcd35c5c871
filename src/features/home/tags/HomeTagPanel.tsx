import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { Listing } from '@/catalogue/Listing';
import { openTag } from '@/catalogue/redirects';
import { tagColors } from '@/catalogue/tagColors';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CornerPicture } from '../shelves/CornerPicture';
import { ShelfViewAllButton } from '../shelves/ShelfViewAllButton';
import { DiscountBranches } from './DiscountBranches';
import { type HomeTab, isDiscount } from './tabs';

const viewAll = (tab: HomeTab) => {
  if (isDiscount(tab)) openRoute('offline_discount_map', { screen: 'details' });
  else openTag({ id: Number(tab.id), redirect: tab.attributes.redirect });
};

/** The packages of one tag, in the tag's colour. */
export const HomeTagPanel = ({ tab }: { tab: HomeTab }) => {
  const { i18n } = useI18n();
  const { start, end } = tagColors(tab.attributes.color);
  return (
    <View style={[styles.panel, { backgroundColor: end }]}>
      <LinearGradient colors={[start, end]} angle={90} style={StyleSheet.absoluteFill} />
      <CornerPicture side="right" color="#fff" />
      <View style={styles.header}>
        <Text
          text={isDiscount(tab) ? i18n.t('texts.offline_discount') : tab.attributes.name}
          weight="semibold"
          size="lg"
          variant="light"
          numberOfLines={2}
          style={styles.title}
        />
        <ShelfViewAllButton variant="light" onPress={() => viewAll(tab)} />
      </View>
      {isDiscount(tab) ? (
        <DiscountBranches branches={tab.attributes.branch?.data ?? []} />
      ) : (
        <Listing name="category_tags_products" id={`category_tags_products_home_${tab.id}`}>
          <CompactProductsCarousel
            cardVariant="skin"
            data={tab.attributes.packages?.data}
            style={styles.packages}
            itemFakeStyle={styles.end}
          />
        </Listing>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { marginHorizontal: 12, paddingHorizontal: 9, paddingBottom: 9, borderRadius: 12, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingHorizontal: 4 },
  title: { flex: 1 },
  packages: { paddingVertical: 10, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.fillLight },
  end: { width: 8 },
});
