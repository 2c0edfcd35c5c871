import { StyleSheet, View } from 'react-native';
import { goBack, open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { CartBadge } from '@/elements/CartBadge';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';
import { moderateScale } from '@/elements/scaling';
import { useNavigateToCart } from '@/entries/useNavigateToCart';
import '@/catalogue/texts';
import '@/device/capture/texts';
import '@/elements/texts';
import '../texts';

type ActionProps = { label: string; icon: IconName; onPress: () => void; hasBadge?: boolean };

const Action = ({ label, icon, onPress, hasBadge }: ActionProps) => (
  <IconButton aria-label={label} onPress={onPress}>
    <View>
      <CircleIcon name={icon} variant="glassDark" iconVariant="light" buttonSize={35} iconSize={21} />
      {hasBadge && <CartBadge />}
    </View>
  </IconButton>
);

/** Floats over the package's pictures. */
export const ProductHeaderNavigation = ({ onPressShare }: { onPressShare?: () => void }) => {
  const { i18n } = useI18n();
  const cart = useNavigateToCart();
  return (
    <HeaderNavigation backVariant="filled" backButtonSize={35} backButtonIconSize={20} onPressBack={goBack}>
      <View style={styles.actions}>
        <Action
          label={i18n.t('buttons.search')}
          icon="search"
          onPress={() => open('search', { screen: 'input', params: { focus: true } })}
        />
        <Action label={i18n.t('buttons.cart')} icon="cart" onPress={cart.onPress} hasBadge />
        <Action label={i18n.t('buttons.share')} icon="resend" onPress={() => onPressShare?.()} />
      </View>
    </HeaderNavigation>
  );
};

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: moderateScale(12, 1) },
});
