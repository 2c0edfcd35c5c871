import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { TicketPicture } from '../badges/badgePictures';
import { useNavigateToCoupons } from '../useNavigateToCoupons';
import { withHapticTap } from './withHapticTap';

/** A speech bubble that leads to the walk-in coupons. The map leaves 17 points for it above a card. */
export const CouponTab = () => {
  const { i18n } = useI18n();
  const { openCoupons } = useNavigateToCoupons({ sort: 'offline' });
  return (
    <Pressable role="link" style={styles.tab} onPress={withHapticTap(openCoupons)}>
      <LinearGradient
        colors={[colors.gradientMapCouponStart, colors.gradientMapCouponEnd]}
        angle={90}
        style={[StyleSheet.absoluteFill, styles.bubble]}
      />
      <View style={styles.tail}>
        <Svg width={10} height={10} aria-hidden>
          <Path d="M0 0H10L0 10z" fill={colors.gradientMapCouponStart} />
        </Svg>
      </View>
      <TicketPicture size={16} />
      <Text text={i18n.t('texts.collect_offline_discounts')} size="sm" weight="semibold" variant="light" />
      <Icon name="arrowRight" size={12} variant="light" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    top: -17,
    left: 5,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 25,
    paddingHorizontal: 9,
  },
  bubble: { zIndex: -1, borderRadius: 8, borderBottomLeftRadius: 0 },
  tail: { position: 'absolute', left: 0, bottom: -9 },
});
