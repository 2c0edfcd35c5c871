import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { CompactCouponItemSchema } from '@/api/coupons/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useFormatMoney } from '../useCurrencyLabel';
import { couponTexts } from './couponTexts';
import type { PartnerColors } from './PartnerColors';

const HEIGHT = 71;
const RADIUS = 16;
const NOTCH = 7;
/** The size of the discount's text: three or more cards in a row leave little room, and amounts in rupiah are long. */
const valueSize = (value: string, width: number) => {
  if (width >= 120) return 'xl';
  return value.length > 10 ? 'xs' : 'base';
};

/**
 * The ticket's outline, with round corners and a notch in both sides. It is one point shorter than the card, as a phone
 * may cut off the last row of pixels.
 */
const outlineOf = (width: number) => {
  const corner = `a${RADIUS} ${RADIUS} 0 0 1`;
  const notch = `a${NOTCH} ${NOTCH} 0 0 0 0`;
  const across = width - 1 - 2 * RADIUS;
  const down = (HEIGHT - 2) / 2 - RADIUS - NOTCH;
  return [
    `M${RADIUS + 0.5} .5h${across}${corner} ${RADIUS} ${RADIUS}`,
    `v${down}${notch} ${2 * NOTCH}v${down}${corner} ${-RADIUS} ${RADIUS}`,
    `h${-across}${corner} ${-RADIUS} ${-RADIUS}`,
    `v${-down}${notch} ${-2 * NOTCH}v${-down}${corner} ${RADIUS} ${-RADIUS}z`,
  ].join('');
};

type Props = { coupon: CompactCouponItemSchema; width: number; partner?: PartnerColors };

/** A coupon as a small ticket. */
export const CompactCouponCard = ({ coupon, width, partner }: Props) => {
  const { i18n } = useI18n();
  const { value, condition } = couponTexts(coupon.attributes, i18n, useFormatMoney());
  const color = partner?.text ? { color: partner.text } : undefined;
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.ticket}>
        <Svg width={width} height={HEIGHT} aria-hidden>
          <Path
            d={outlineOf(width)}
            fill={colors.fillLight}
            fillOpacity={partner ? 0.2 : 1}
            stroke={partner ? 'none' : colors.borderDefault}
          />
        </Svg>
      </View>
      <Text text={value} size={valueSize(value, width)} weight="bold" numberOfLines={1} style={color} />
      <Text
        text={condition}
        size="xxss"
        variant="secondary"
        textAlign="center"
        numberOfLines={2}
        style={[color, partner && styles.faint]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Without its own `zIndex`, a phone draws the ticket behind the page.
  card: { zIndex: 0, height: HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  ticket: { position: 'absolute', left: 0, top: 0, zIndex: -1 },
  faint: { opacity: 0.6 },
});
