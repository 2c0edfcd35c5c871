import { Pressable, StyleSheet, View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { Price } from '../Price';
import { withHapticTap } from './withHapticTap';

/** The discount that is promised when the marketplace names no coupon. */
const USUAL_DISCOUNT = 1000;

type Props = { customLabel?: string; discount?: number; onPress: () => void };

/** The row below a package's price that opens the coupons for it. */
export const CouponRow = ({ customLabel, discount, onPress }: Props) => {
  const { i18n } = useI18n();
  const { data: session } = useAuthSession();

  const text = () => {
    if (customLabel) return <Text text={customLabel} weight="medium" variant="error" numberOfLines={1} />;
    if (!session?.isAuthorized) {
      return <Text text={i18n.t('texts.log_in_to_get_a_discount')} size="sm" weight="medium" variant="error" />;
    }
    return (
      <>
        <Text text={i18n.t('texts.claim_coupon')} size="sm" weight="medium" variant="error" />
        <Price price={discount || USUAL_DISCOUNT} priceSize="base" textVariant="error" inlinePriceCurrency />
      </>
    );
  };

  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={withHapticTap(onPress)}
    >
      <LinearGradient
        colors={['rgba(242, 85, 75, 0.02)', 'rgba(242, 85, 75, 0.12)', 'rgba(242, 85, 75, 0.02)']}
        angle={90}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.text}>{text()}</View>
      <Icon name="arrowRight" size={15} variant="error" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14 },
  pressed: { opacity: 0.95 },
  text: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
});
