import { useId } from 'react';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

type Props = { width: number; height: number };

/** A bright line in a band of light, as of a scanner. */
export const ScanLight = ({ width, height }: Props) => {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 110 30" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#33BEFF" stopOpacity="0" />
          <Stop offset="0.5" stopColor="#33BEFF" stopOpacity="0.45" />
          <Stop offset="1" stopColor="#33BEFF" stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect width="110" height="30" fill={`url(#${id})`} />
      <Rect x="3" y="14" width="104" height="2" rx="1" fill="#338BFF" />
    </Svg>
  );
};
