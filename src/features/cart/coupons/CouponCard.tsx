import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import type { CouponContext } from '@/api/coupons/useCoupons';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { ChosenCorner } from '@/elements/ChosenCorner';
import { HitSlop } from '@/elements/HitSlop';
import { haptics } from '@/elements/haptics';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CouponDetailsModal } from './CouponDetailsModal';
import { type Coupon, CouponInfo } from './CouponInfo';

type Props = {
  coupon: Coupon;
  context: CouponContext;
  /** Without it the coupon can't be used. */
  onPress?: (coupon: Coupon) => void;
  isPending: boolean;
  /** The coupon was just added: its card slides in. */
  isHighlighted: boolean;
};

type ActionProps = Pick<Props, 'coupon' | 'context' | 'onPress' | 'isPending'> & { isUsed: boolean };

const Action = ({ coupon, context, onPress, isPending, isUsed }: ActionProps) => {
  const { i18n } = useI18n();
  const { available, active, status } = coupon.attributes;
  const press = () => {
    if (!onPress) return;
    if (isUsed) haptics.destructive();
    else haptics.confirm();
    onPress(coupon);
  };

  if (context.kind === 'wallet' && status !== 'collect') return <Text text={i18n.t('buttons.claimed')} size="sm" />;
  if (isUsed) {
    return (
      <Text
        text={i18n.t('buttons.cancel_use')}
        role="button"
        size="sm"
        weight="semibold"
        variant="brand"
        style={styles.link}
        onPress={isPending ? undefined : press}
      />
    );
  }
  const word = status === 'collect' ? 'buttons.claim' : 'buttons.apply';
  return (
    <Button
      text={i18n.t(active ? word : 'buttons.expired')}
      variant={active ? 'brand' : 'expired_coupon'}
      size="sm"
      fullWidth={false}
      disabled={!available || !onPress || isPending}
      style={[styles.button, !available && styles.faint]}
      onPress={press}
    />
  );
};

const useSlideIn = (isWanted: boolean) => {
  const shift = useSharedValue(isWanted ? DEVICE_WIDTH : 0);
  useEffect(() => {
    if (!isWanted) return;
    shift.set(DEVICE_WIDTH);
    shift.set(withDelay(400, withSpring(0, { damping: 15, stiffness: 100 })));
  }, [isWanted, shift]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
};

/** A coupon with its actions, drawn as a ticket. */
export const CouponCard = ({ coupon, context, onPress, isPending, isHighlighted }: Props) => {
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useState(false);
  const slide = useSlideIn(isHighlighted);
  const { status, available, offline, apply_to_all, max_per_user, usage_count, validity } = coupon.attributes;
  const isUsed = status === 'applied' && available && context.kind !== 'wallet';
  const isLimited = apply_to_all === false;
  const scope = isLimited ? 'texts.limited_to_some_packages' : 'texts.all_products_available';
  const terms = `${offline ? '' : `${i18n.t(scope)}, `}${i18n.t('texts.terms_and_conditions_apply')}`;

  return (
    <Animated.View style={[styles.card, isUsed && styles.selected, slide]}>
      {isUsed && <ChosenCorner />}
      <CouponInfo attributes={coupon.attributes}>
        <Action coupon={coupon} context={context} onPress={onPress} isPending={isPending} isUsed={isUsed} />
        {Number(max_per_user) > 1 && (
          <Text
            text={i18n.t('texts.multiply_coupon', { used: usage_count ?? 0, max: max_per_user ?? 0 })}
            size="xs"
            variant="secondary"
          />
        )}
      </CouponInfo>
      <View style={styles.tear}>
        <View style={styles.notch}>
          <View style={[styles.hole, styles.left, isUsed && styles.selected]} />
        </View>
        <View style={styles.dashes} />
        <View style={styles.notch}>
          <View style={[styles.hole, isUsed && styles.selected]} />
        </View>
      </View>
      {validity && <Text text={`${i18n.t('texts.validity_period')}: ${validity}`} size="xs" variant="secondary" />}
      <Pressable
        role={isLimited ? 'button' : undefined}
        disabled={!isLimited}
        style={styles.terms}
        onPress={() => {
          haptics.softTap();
          setOpen(true);
        }}
      >
        <HitSlop />
        <Text
          text={terms}
          size="xs"
          variant="secondary"
          numberOfLines={isLimited ? 1 : undefined}
          style={styles.shrinking}
        />
        {isLimited && (
          <Text
            text={i18n.t('buttons.view_all')}
            size="xs"
            variant="brand"
            numberOfLines={1}
            style={{ flexShrink: 0 }}
          />
        )}
      </Pressable>
      {isLimited && (
        <CouponDetailsModal visible={isOpen} context={context} coupon={coupon} onClose={() => setOpen(false)} />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: 14,
    marginBottom: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: colors.fillPrimary,
    ...whiteCard,
  },
  selected: { borderColor: colors.borderBrand },
  tear: { flexDirection: 'row', alignItems: 'center', height: 16, marginHorizontal: -15 },
  notch: { width: 8, height: 16, overflow: 'hidden' },
  hole: { ...disc(16), borderWidth: 1, borderColor: colors.fillPrimary, backgroundColor: colors.fillPrimary },
  left: { marginLeft: -8 },
  dashes: { flex: 1, marginHorizontal: 6, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.borderDefault },
  terms: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  shrinking: { flexShrink: 1 },
  button: { minWidth: moderateScale(92) },
  link: { paddingVertical: 8 },
  faint: { opacity: 0.4 },
});
