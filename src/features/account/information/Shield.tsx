import Svg, { Path } from 'react-native-svg';
import { colors } from '@/elements/theme';

/** A shield with a tick, beside data that is kept safe. */
export const Shield = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
    <Path d="M12 2 4 5v6c0 5.2 3.3 9.3 8 11 4.7-1.7 8-5.8 8-11V5z" fill={colors.fillBrand} />
    <Path d="m8.5 12 2.5 2.5 4.5-5" stroke="#fff" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
