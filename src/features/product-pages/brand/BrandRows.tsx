import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useI18n } from '@/base/texts/useI18n';
import { formatRate } from '@/catalogue/rates';
import { useFormatCardLabel } from '@/catalogue/useFormatCardLabel';
import { withCount } from '@/catalogue/withCount';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { SectionButtons } from '../place/SectionButtons';
import type { PartnerLook } from './partnerLook';
import type { Brand } from './useBrand';

type RowProps = {
  label: string;
  color?: string;
  route: 'reviews_modal' | 'branches_modal';
  brandId: number;
  children: ReactNode;
};

const Row = ({ label, color, route, brandId, children }: RowProps) => (
  <Pressable
    role="link"
    aria-label={label}
    style={styles.row}
    onPressIn={() => preloadRoute(route)}
    onPress={() => openRoute(route, { brand_id: brandId })}
  >
    {children}
    <Icon name="arrowRight" size={14} variant="weak" color={color} />
  </Pressable>
);

type Props = { brand: Brand; look: PartnerLook };

/** Links to the brand's reviews and branches. */
export const BrandRows = ({ brand: { id, attributes }, look: { isPartner, text: color } }: Props) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const { review_rate, branches } = attributes;
  const { rate, top_review: quote } = review_rate;
  const { count, nearest_address: address } = branches;
  const brandId = Number(id);
  const tint = color ? { color } : undefined;
  const branchesText = withCount(i18n.t('texts.branches'), count);

  return (
    <SectionButtons isClear={isPartner} color={color}>
      {Boolean(rate || quote) && (
        <Row
          key="score"
          label={formatLabel([`${formatRate(rate)}/5`, quote])}
          color={color}
          route="reviews_modal"
          brandId={brandId}
        >
          <View style={styles.score}>
            {rate === 0 ? (
              <Icon name="rate" size={15} variant="inactive" />
            ) : (
              <Icon name="star" size={15} color={color} />
            )}
            <Text text={formatRate(rate)} weight="semibold" numberOfLines={1} style={tint} />
          </View>
          <View style={styles.rest}>
            {Boolean(quote) && <Text text={`“${quote}”`} size="xs" numberOfLines={1} style={tint} />}
          </View>
        </Row>
      )}
      {Boolean(count || address) && (
        <Row
          key="branches"
          label={formatLabel([branchesText, address])}
          color={color}
          route="branches_modal"
          brandId={brandId}
        >
          <View style={styles.rest}>
            <View style={styles.score}>
              <Icon name="branchOutlines" size={13} color={color} />
              <Text text={branchesText} weight="semibold" numberOfLines={1} style={tint} />
            </View>
            {Boolean(address) && <Text text={address} size="xs" numberOfLines={1} style={tint} />}
          </View>
        </Row>
      )}
    </SectionButtons>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 8,
  },
  score: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 0 },
  rest: { flex: 1, gap: 4 },
});
