import { Pressable, StyleSheet, View } from 'react-native';
import type { SuggestedCouponSchema } from '@/api/cart/schemas';
import { useAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { TicketPicture } from '@/catalogue/badges/badgePictures';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { type CouponHint, couponHintOf } from './couponHint';

type Props = { cartId: string; suggestedCoupon: SuggestedCouponSchema | undefined };

/** The discount that a coupon gives on this cart, or could give. */
export const CartCoupons = ({ cartId, suggestedCoupon }: Props) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const { data: session } = useAuthSession();
  const { onPress } = useNavigateToCoupons({ cart_id: cartId });
  const hint = couponHintOf(suggestedCoupon, Boolean(session?.id));
  if (!hint) return null;

  const describe = (shown: CouponHint): [text: string, line?: string] => {
    switch (shown.state) {
      case 'guest':
        return [i18n.t('texts.check_eligible_coupons')];
      case 'applied': {
        const { gap, next } = shown;
        const more = gap !== undefined && next !== undefined;
        return [
          `- ${money(shown.discount)}`,
          more ? i18n.t('texts.buy_more_to_save', { gap: money(gap), discount: money(next) }) : undefined,
        ];
      }
      case 'collectable':
        return [
          i18n.t('texts.collect_and_apply_code'),
          i18n.t('texts.you_may_save_up_to', { value: money(shown.discount) }),
        ];
      case 'reachable':
        return [
          i18n.t('texts.no_available'),
          i18n.t('texts.buy_more_to_get_off', { gap: money(shown.gap), discount: money(shown.discount) }),
        ];
      case 'none':
        return [i18n.t('texts.no_available'), i18n.t('texts.no_coupons_available_for_product')];
    }
  };

  const [text, line] = describe(hint);
  const color = hint.state === 'reachable' || hint.state === 'none' ? 'secondary' : 'error';
  return (
    <Pressable role="button" style={styles.row} onPress={onPress}>
      <TicketPicture size={18} />
      <Text text={i18n.t('texts.coupon_title')} weight="medium" />
      <View style={styles.right}>
        <View style={styles.main}>
          <Text text={text} size="sm" weight="medium" variant={color} textAlign="right" style={styles.text} />
          <Icon name="arrowRight" size={12} variant={color} />
        </View>
        {line && <Text text={line} size="xs" variant={color} textAlign="right" />}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  right: { flex: 1, alignItems: 'flex-end' },
  main: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
