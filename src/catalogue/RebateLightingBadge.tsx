import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { rebate: number; style?: StyleProp<ViewStyle> };

/** "-25%" with a flash of lightning that sticks out above it. */
export const RebateLightingBadge = ({ rebate, style }: Props) => {
  if (rebate === 0) return null;
  return (
    <View style={[styles.badge, styles.corners, style]}>
      <LinearGradient
        colors={[colors.gradientRebateBadgeStart, colors.gradientRebateBadgeEnd]}
        angle={90}
        style={[StyleSheet.absoluteFill, styles.corners]}
      />
      <View style={styles.flash}>
        <Svg width={15} height={22} viewBox="0 0 15 22" aria-hidden>
          <Path d="M9.6.8 1.2 12h5.1L4.6 21.2 13.8 9H8.4z" fill="#FFE14D" stroke="#fff" strokeWidth="1.2" />
        </Svg>
      </View>
      <Text text={`-${rebate}%`} size="xs" weight="semibold" variant="light" numberOfLines={1} />
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 1,
    height: 22,
    minWidth: moderateScale(54),
    paddingHorizontal: 7,
    backgroundColor: colors.gradientRebateBadgeEnd,
    ...softShadow(7),
  },
  corners: { borderBottomLeftRadius: 7, borderTopRightRadius: 7 },
  flash: { marginLeft: -4, marginTop: -16 },
});
