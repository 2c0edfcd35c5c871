import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CompactCouponItemSchema } from '@/api/coupons/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CouponsCarousel } from './CouponsCarousel';
import type { PartnerColors } from './PartnerColors';
import { withHapticTap } from './withHapticTap';

const LOOKS = {
  online: { icon: 'onlineCoupon', fill: 'brand', button: 'brand' },
  offline: { icon: 'offlineCoupon', fill: 'error', button: 'offline_coupon' },
} as const;

type Props = {
  /** Coupons for packages bought in the app, or for bills paid at a clinic. */
  kind: keyof typeof LOOKS;
  coupons: CompactCouponItemSchema[] | undefined;
  title: string;
  /** Opens all coupons. */
  onPress: () => void;
  mainButton?: { text: string; onPress: () => void };
  partner?: PartnerColors;
  style?: StyleProp<ViewStyle>;
};

const backgroundOf = (kind: Props['kind'], partner: PartnerColors | undefined) => {
  if (kind === 'online') return partner?.background ?? colors.fillLight;
  return partner ? 'rgba(22, 25, 26, 0.2)' : '#FDEFEE';
};

/** A row of coupons under a title. Draws nothing if there are none. */
export const CouponBlock = ({ kind, coupons, title, onPress, mainButton, partner, style }: Props) => {
  const { i18n } = useI18n();
  if (!coupons?.length) return null;
  const look = LOOKS[kind];
  const link = partner ? 'light' : 'secondary';
  return (
    <View style={[styles.block, { backgroundColor: backgroundOf(kind, partner) }, style]}>
      <View style={styles.header}>
        <CircleIcon name={look.icon} variant={look.fill} iconVariant="light" buttonSize={18} iconSize={9} />
        <Heading
          text={title}
          weight="bold"
          numberOfLines={2}
          style={[styles.title, partner?.text ? { color: partner.text } : undefined]}
        />
        <Pressable role="link" style={[styles.link, partner && styles.faint]} onPress={withHapticTap(onPress)}>
          <HitSlop />
          <Text text={i18n.t('buttons.all_coupons')} size="xs" weight="semibold" variant={link} />
          <Icon name="arrowRight" size={12} variant={link} />
        </Pressable>
      </View>
      <CouponsCarousel data={coupons} partner={partner} />
      {mainButton && (
        <View style={styles.button}>
          <Button
            text={mainButton.text}
            variant={look.button}
            textSize="lg"
            onPress={withHapticTap(mainButton.onPress)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 14, paddingVertical: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  faint: { opacity: 0.6 },
  button: { paddingHorizontal: 16 },
});
