import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import type { PackagesModalParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { ScrollView } from '@/elements/ScrollView';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { BrandCard } from './BrandCard';
import { BRAND_PRODUCT_CARD_WIDTH, BrandProductCard } from './BrandProductCard';

export type BrandListing = {
  /** The category or category tag of the listing: "view all" shows all of the brand's packages in it. */
  extraProductData?: { category_id: number; category_tag?: boolean };
  /** The search text: "view all" shows all of the brand's packages that match it. */
  textParam?: string;
};

const scopeOf = ({ extraProductData, textParam }: BrandListing): PackagesModalParams => {
  if (!extraProductData?.category_id) return { text: textParam };
  const { category_id, category_tag } = extraProductData;
  return category_tag ? { category_tag_id: category_id } : { category_id };
};

/** How many packages fit on the card. */
const IN_SIGHT = Math.ceil(DEVICE_WIDTH / BRAND_PRODUCT_CARD_WIDTH);

type Props = BrandListing & { item: BrandGroupSchema; style?: StyleProp<ViewStyle> };

/** A brand with a row of its packages. */
export const BrandCardWithProducts = ({ item, style, ...listing }: Props) => {
  const { i18n } = useI18n();
  const { packages = [] } = item.attributes;
  // Packages out of sight are rendered on the first touch: a listing has many brands, and few rows are scrolled.
  const [isWhole, setWhole] = useState(false);
  const drawAll = () => setWhole(true);
  const hasMore = packages.length > 1;
  return (
    <View style={[styles.card, !hasMore && styles.closed, style]}>
      <BrandCard {...item} />
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        onTouchStart={drawAll}
        onScroll={drawAll}
        scrollEventThrottle={16}
        style={styles.packages}
        contentContainerStyle={styles.strip}
      >
        {(isWhole ? packages : packages.slice(0, IN_SIGHT)).map((product) => (
          <BrandProductCard key={product.id} {...product} />
        ))}
      </ScrollView>
      {hasMore && (
        <Button
          variant="transparent"
          fullWidth={false}
          style={styles.more}
          to="packages_modal"
          onPress={() => openRoute('packages_modal', { brand_id: Number(item.id), ...scopeOf(listing) })}
        >
          <Text text={i18n.t('buttons.view_all_products')} variant="weak" />
          <CircleIcon name="arrowStrokeRight" iconSize={9} buttonSize={18} />
        </Button>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: whiteCard,
  closed: { paddingBottom: 16 },
  packages: { flexGrow: 0 },
  strip: { gap: 12, paddingHorizontal: 12 },
  more: { alignSelf: 'center' },
});
