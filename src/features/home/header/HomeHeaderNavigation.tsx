import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';
import { Logo } from '@/elements/pictures/Logo';
import { moderateScale } from '@/elements/scaling';
import { CartBadge } from '@/entries/CartBadge';
import { useNavigateToCart } from '@/entries/useNavigateToCart';
import { useNavigateToOfflinePayment } from '@/entries/useNavigateToOfflinePayment';
import { CouponsPicture } from './CouponsPicture';

const RoundIcon = ({ name }: { name: IconName }) => (
  <CircleIcon name={name} variant="transparent" iconVariant="primary" iconSize={24} buttonSize={27} />
);

export const HomeHeaderNavigation = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { i18n } = useI18n();
  const coupons = useNavigateToCoupons();
  const cart = useNavigateToCart();
  const walkIn = useNavigateToOfflinePayment();
  return (
    <View style={style}>
      <HeaderNavigation style={styles.row} centerStyles={styles.content}>
        <Logo width={moderateScale(112)} height={moderateScale(24.78)} />
        <View style={styles.entries}>
          <IconButton aria-label={i18n.t('buttons.coupons')} to="combined_coupons_modal" onPress={coupons.onPress}>
            <CouponsPicture size={moderateScale(25)} />
          </IconButton>
          <IconButton aria-label={i18n.t('buttons.cart')} to="cart" onPress={cart.onPress}>
            <RoundIcon name="cart" />
            <CartBadge />
          </IconButton>
          <IconButton aria-label={i18n.t('buttons.walk_in_payment')} to="offline_payment" onPress={walkIn.onPress}>
            <RoundIcon name="store" />
          </IconButton>
        </View>
      </HeaderNavigation>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: moderateScale(39), paddingLeft: 13, paddingRight: 16, paddingTop: 4, paddingBottom: 0 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  entries: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(15) },
});
