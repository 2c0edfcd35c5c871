import { StyleSheet, View } from 'react-native';
import type { HomeDiscountBranchSchema } from '@/api/home/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImage } from '@/catalogue/BrandImage';
import { DistanceText } from '@/catalogue/branches/DistanceText';
import { formatPercent } from '@/catalogue/createNumberFormatter';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { Icon } from '@/elements/Icon';
import { PageLink } from '@/elements/PageLink';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const WalkPaymentRecommendationCard = ({ branch }: { branch: HomeDiscountBranchSchema }) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const { brand_name, brand_logo, discount, discount_type, distance } = branch.attributes;
  const off =
    discount_type === 'value'
      ? i18n.t('texts.amount_off', { amount: money(discount) })
      : `${formatPercent(discount)} ${i18n.t('buttons.off')}`;
  return (
    <PageLink
      to="branch"
      style={styles.card}
      onPress={() => openRoute('branch', { screen: 'details', params: { id: Number(branch.id) } })}
    >
      <BrandImage image={brand_logo} width={LOGO} height={LOGO} />
      <View style={styles.facts}>
        <View style={styles.name}>
          <Text text={brand_name} size="xs" numberOfLines={1} style={styles.shrinking} />
          <Icon name="arrowRight" size={12} />
        </View>
        <Text text={`${i18n.t('buttons.offline')} ${off}`} size="sm" weight="bold" numberOfLines={2} />
        <DistanceText distance={distance} size="xs" variant="secondary" />
      </View>
    </PageLink>
  );
};

/** Branches with a discount on bills that are paid through the app, two in a row. */
export const DiscountBranches = ({ branches }: { branches: HomeDiscountBranchSchema[] }) => (
  <View style={styles.cards}>
    {branches.map((branch) => (
      <WalkPaymentRecommendationCard key={branch.id} branch={branch} />
    ))}
  </View>
);

const LOGO = 28;
/** Two cards with one gap fill the panel. */
const CARD_WIDTH = (DEVICE_WIDTH - 24 - 18 - 16 - 8) / 2;

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 8,
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.28)',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    width: CARD_WIDTH,
    padding: 8,
    borderRadius: 6,
    backgroundColor: colors.fillLight,
    ...softShadow(6),
  },
  facts: { flex: 1, gap: 5 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  shrinking: { flexShrink: 1 },
});
