import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = { color: string; side?: 'left' | 'right' };

/** Soft bubbles in an upper corner, behind a shelf's content. */
export const CornerPicture = ({ color, side = 'left' }: Props) => (
  <Svg
    width={228}
    height={57}
    viewBox="0 0 228 57"
    style={[styles.corner, side === 'right' && styles.right]}
    pointerEvents="none"
    aria-hidden
  >
    <Circle cx="22" cy="-14" r="52" fill={color} fillOpacity={0.14} />
    <Circle cx="96" cy="-34" r="58" fill={color} fillOpacity={0.1} />
    <Circle cx="168" cy="-22" r="36" fill={color} fillOpacity={0.08} />
  </Svg>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0 },
  right: { left: undefined, right: 0, transform: [{ scaleX: -1 }] },
});
