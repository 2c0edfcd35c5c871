import { Pressable, StyleSheet, View } from 'react-native';
import type { CompactBranchSchema } from '@/api/branches/schemas';
import { itemsOf } from '@/api/itemsOf';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { DEVICE_WIDTH } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImage } from '@/catalogue/BrandImage';
import { BranchCard } from '@/catalogue/branches/BranchCard';
import type { CompactProductVariant } from '@/catalogue/CompactProductCard';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { ScoreBadge, useFormatScore } from '@/catalogue/ScoreBadge';
import { useFormatCardLabel } from '@/catalogue/useFormatCardLabel';
import { Button } from '@/elements/Button';
import { LinearGradient } from '@/elements/LinearGradient';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CompactProductsSectionCarousel } from './CompactProductsSectionCarousel';
import { CardTitle, ProductPageCard } from './ProductPageCard';

type Attributes = ProductResponse['data']['attributes'];

const PHOTO = moderateScale(104, 1);

const BrandCard = ({ id, brand_name, brand_image, brand_rating }: Attributes & { id: number }) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const formatScore = useFormatScore();
  const theme = useProductThemeVariant();
  const press = () => openRoute('brand', { screen: 'details', params: { id } });
  return (
    <View style={styles.brand}>
      <CardTitle text={i18n.t('texts.brand')} />
      <Pressable
        role="link"
        aria-label={formatLabel([brand_name, formatScore(brand_rating)])}
        style={styles.row}
        onPress={press}
      >
        <LinearGradient
          colors={theme.brandCardGradient}
          angle={theme.brandCardGradientAngle}
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, styles.rounded]}
        />
        <BrandImage image={brand_image} />
        <View style={styles.name}>
          <Text text={brand_name} weight="semibold" variant={theme.textPrimaryVariant} />
          {brand_rating ? (
            <ScoreBadge score={brand_rating} variant={theme.scoreVariant} />
          ) : (
            <Text text={i18n.t('texts.no_rating')} size="xs" variant="secondary" />
          )}
        </View>
        <Button
          text={i18n.t('buttons.view')}
          size="sm"
          textSize="sm"
          fullWidth={false}
          style={styles.view}
          onPress={press}
        />
      </Pressable>
    </View>
  );
};

const Branches = ({ brandId, data }: { brandId?: number; data: CompactBranchSchema[] }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.branches}>
      <Pressable role="link" style={styles.heading} onPress={() => openRoute('branches_modal', { brand_id: brandId })}>
        <CardTitle text={i18n.t('texts.available_locations')} hasMore />
      </Pressable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {data.map(({ id, attributes }) => (
          <LinearGradient
            key={id}
            colors={[colors.glassGray, colors.gradientPrimaryEnd]}
            locations={[0.1, 1]}
            angle={90}
            style={styles.branch}
          >
            <BranchCard
              id={Number(id)}
              branch={attributes}
              imageWidth={PHOTO}
              imageHeight={PHOTO}
              infoContainerGap={0}
              textSize="base"
              style={styles.bare}
            />
          </LinearGradient>
        ))}
      </ScrollView>
    </View>
  );
};

type Props = { attributes: Attributes; cardVariant: CompactProductVariant };

/** The brand that offers the package, its branches and its other packages. */
export const BrandSection = ({ attributes, cardVariant }: Props) => {
  const { i18n } = useI18n();
  const { brand_id, brand_locations, similar_brand_packages: others } = attributes;
  const branches = itemsOf([brand_locations]);
  return (
    <ProductPageCard style={styles.card}>
      {brand_id ? <BrandCard {...attributes} id={brand_id} /> : null}
      {branches.length > 0 && cardVariant !== 'surgery' && <Branches brandId={brand_id} data={branches} />}
      {others.length > 0 && (
        <CompactProductsSectionCarousel
          title={i18n.t('texts.other_suggestions')}
          data={others}
          name="other_suggestions"
          cardVariant={cardVariant}
        />
      )}
    </ProductPageCard>
  );
};

const styles = StyleSheet.create({
  card: { paddingBottom: 12 },
  brand: { paddingHorizontal: 12, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  rounded: { borderRadius: 8 },
  name: { flex: 1, gap: 5 },
  view: { minWidth: moderateScale(52) },
  branches: { paddingBottom: 14 },
  heading: { paddingLeft: 12, paddingRight: 16 },
  cards: { gap: 10, paddingHorizontal: 13 },
  branch: { width: DEVICE_WIDTH - 80, borderRadius: 8 },
  bare: { marginHorizontal: 0, marginTop: 0, backgroundColor: 'transparent', boxShadow: 'none' },
});
