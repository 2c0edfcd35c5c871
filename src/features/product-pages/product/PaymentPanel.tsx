import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/elements/theme';

const FILLS = { online: colors.fillPrimary, qr: colors.fillQrPriceBlock, surgery: colors.textPrimary };

/** The left and the right panel meet along a slanting line. */
const SHAPES = {
  left: 'M0 8a8 8 0 0 1 8-8h152.5a8 8 0 0 1 8 9l-9.1 77a8 8 0 0 1-8 7H8a8 8 0 0 1-8-8z',
  right: 'M8.2 7a8 8 0 0 1 8-7H161a8 8 0 0 1 8 8v77a8 8 0 0 1-8 8H8a8 8 0 0 1-8-9z',
};

type Props = { side: keyof typeof SHAPES; color: keyof typeof FILLS; children: ReactNode };

/** The panel for one of the two ways to pay. */
export const PaymentPanel = ({ side, color, children }: Props) => (
  <View style={[styles.panel, side === 'right' && styles.right]}>
    <View style={[StyleSheet.absoluteFill, color === 'surgery' && styles.faint]}>
      <Svg width="100%" height="100%" viewBox="0 0 169 93" preserveAspectRatio="none" aria-hidden>
        <Path d={SHAPES[side]} fill={FILLS[color]} />
      </Svg>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, paddingVertical: 12, paddingLeft: 10, paddingRight: 16 },
  right: { paddingLeft: 18, paddingRight: 8 },
  faint: { opacity: 0.4 },
});
