/*
 * Draws a baby's face for a cry type on a round gradient backdrop, scaled from a 120 by 120
 * drawing to the requested size.
 */
import { useId } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';
import { BabyHead } from '../drawings/BabyHead';
import { CRY_TYPES, type CryType } from './cryTypes';

export const CryPicture = ({ type, size }: { type: CryType; size: number }) => {
  // Two pictures can be on screen together, so each gradient needs its own id for `url(#…)` to
  // refer to.
  const backdrop = useId();
  const [start, end] = CRY_TYPES[type];
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120" aria-hidden>
      <SvgGradient id={backdrop} from={start} to={end} way="corner" />
      <Circle cx={60} cy={60} r={60} fill={`url(#${backdrop})`} />
      <BabyHead face={type} />
    </Svg>
  );
};
