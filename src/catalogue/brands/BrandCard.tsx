import { StyleSheet, View } from 'react-native';
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { PageLink } from '@/elements/PageLink';
import { Text } from '@/elements/Text';
import { BrandImageCard } from '../BrandImageCard';
import type { Badge } from '../badges/listBadges';
import { SellingPointBadge } from '../badges/SellingPointBadge';
import { DistanceText, useFormatDistance } from '../branches/DistanceText';
import { openBrand } from '../redirects';
import { ScoreBadge, useFormatScore } from '../ScoreBadge';
import { useFormatCardLabel } from '../useFormatCardLabel';

/** The brand's rank in the top list, or else a quote from a review. */
const badgeOf = ({ top_seller_label, brand_review }: BrandGroupSchema['attributes']): Badge | undefined => {
  if (top_seller_label) return { kind: 'topBrand', position: top_seller_label };
  if (brand_review) return { kind: 'label', text: brand_review };
};

/** The header above a brand's packages. */
export const BrandCard = ({ id, attributes: brand }: BrandGroupSchema) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const formatScore = useFormatScore();
  const formatDistance = useFormatDistance();
  const badge = badgeOf(brand);
  return (
    <PageLink
      to="brand"
      aria-label={formatLabel([brand.name, formatScore(brand.rating), formatDistance(brand.distance)])}
      style={styles.row}
      onPress={() => openBrand({ id: Number(id), redirect: brand.redirect })}
    >
      <BrandImageCard image={brand.image} width={61} height={61} />
      <View style={styles.fill}>
        <Text text={brand.name} size="lg" weight="medium" numberOfLines={1} />
        <View style={styles.stats}>
          {brand.rating ? (
            <ScoreBadge score={brand.rating} />
          ) : (
            <Text text={i18n.t('texts.no_rating')} size="xs" variant="secondary" />
          )}
          <View style={badge?.kind === 'topBrand' ? styles.whole : styles.fill}>
            {badge && <SellingPointBadge badge={badge} style={styles.pill} />}
          </View>
          <DistanceText distance={brand.distance} size="xs" />
        </View>
      </View>
    </PageLink>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  fill: { flex: 1 },
  stats: { minHeight: 32, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  // The rank is at the end of the badge's text: the distance wraps to the next line rather than cut it off.
  whole: { flexGrow: 1, maxWidth: '100%' },
  pill: { alignSelf: 'flex-start', maxWidth: '100%' },
});
