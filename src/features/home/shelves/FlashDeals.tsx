/*
 * Draws a shelf of discounted packages while their campaign runs. The campaign's `end_date` goes
 * through `useRemainingTime`, whose result decides whether the shelf is drawn and also gives the
 * clock its text. `campaign.attributes` is read without a check, so the parent has to make sure
 * that it exists.
 */
import { StyleSheet, View } from 'react-native';
import type { HomeDiscountCampaignSchema } from '@/api/home/schemas';
import { itemsOf } from '@/api/itemsOf';
import { returnTo } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { Listing } from '@/catalogue/Listing';
import { useRemainingTime } from '@/catalogue/product/useRemainingTime';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CornerPicture } from './CornerPicture';
import { ShelfViewAllButton } from './ShelfViewAllButton';
import { shelfStyles } from './shelfStyles';

/** The current flash deals, with a countdown to their end. */
export const FlashDeals = ({ campaign }: { campaign: HomeDiscountCampaignSchema }) => {
  const { i18n } = useI18n();
  const { end_date, packages } = campaign.attributes;
  const left = useRemainingTime(end_date);
  // Without a remaining time, or once it is over, the whole shelf goes, title included. The hooks
  // stay above this return because React needs the same hooks in each render.
  if (!left || left.isOver) return null;
  return (
    <View style={[shelfStyles.shelf, styles.shelf]}>
      <CornerPicture color={colors.fillWarning} />
      <View style={shelfStyles.header}>
        <View style={styles.title}>
          <Heading text={i18n.t('texts.flash_deals')} weight="bold" numberOfLines={1} style={styles.name} />
          <Text text={left.clock()} role="timer" weight="semibold" variant="error" style={styles.clock} />
        </View>
        <ShelfViewAllButton variant="weak" onPress={() => returnTo('tabs', { screen: 'tab_deals' })} />
      </View>
      <Listing name="flash_deals_products" id="flash_deals_products_home">
        <CompactProductsCarousel cardVariant="skin" data={itemsOf([packages])} />
      </Listing>
    </View>
  );
};

/**
 * The name may shrink to make room, but the clock may not. Its digits are equally wide, so the
 * text beside it keeps its place while the time changes.
 */
const styles = StyleSheet.create({
  shelf: { paddingBottom: 6 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
  clock: { flexShrink: 0, fontVariant: ['tabular-nums'] },
});
