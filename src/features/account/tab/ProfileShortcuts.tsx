import { Pressable, StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { CircleIcon } from '@/elements/CircleIcon';
import type { IconName } from '@/elements/iconNames';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { CartBadge } from '@/entries/CartBadge';
import { useNavigateToCart } from '@/entries/useNavigateToCart';

type CardProps = { icon: IconName; text: string; onPress: () => void; hasBadge?: boolean };

const Card = ({ icon, text, onPress, hasBadge }: CardProps) => (
  <Pressable role="link" aria-label={text} style={styles.card} onPress={onPress}>
    <CircleIcon
      name={icon}
      variant="secondary"
      iconVariant="brand"
      buttonSize={48}
      iconSize={26}
      style={styles.picture}
    />
    <Text text={text} weight="medium" textAlign="center" numberOfLines={1} />
    {hasBadge && (
      <View style={styles.badge}>
        <CartBadge />
      </View>
    )}
  </Pressable>
);

/** The large buttons of the profile tab: orders, cart and coupons. */
export const ProfileShortcuts = () => {
  const { i18n } = useI18n();
  const cart = useNavigateToCart();
  const coupons = useNavigateToCoupons();
  return (
    <View style={styles.row}>
      <Card icon="bill" text={i18n.t('buttons.orders')} onPress={() => openRoute('order', { screen: 'list' })} />
      <Card icon="cart" text={i18n.t('buttons.cart')} onPress={cart.onPress} hasBadge />
      <Card icon="onlineCoupon" text={i18n.t('buttons.coupons')} onPress={coupons.onPress} />
    </View>
  );
};

/** How far the pictures stand out of their cards. */
const OVERLAP = 16;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingTop: OVERLAP },
  card: {
    flex: 1,
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    paddingBottom: 14,
    ...whiteCard,
  },
  picture: { marginTop: -OVERLAP },
  badge: { position: 'absolute', top: '65%', right: '15%' },
});
