import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { BabyHead } from '../drawings/BabyHead';
import { CRY_TYPES, type CryType } from './cryTypes';

export const CryPicture = ({ type, size }: { type: CryType; size: number }) => {
  const backdrop = useId();
  const [start, end] = CRY_TYPES[type];
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120" aria-hidden>
      <Defs>
        <LinearGradient id={backdrop} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={start} />
          <Stop offset="1" stopColor={end} />
        </LinearGradient>
      </Defs>
      <Circle cx={60} cy={60} r={60} fill={`url(#${backdrop})`} />
      <BabyHead face={type} />
    </Svg>
  );
};
