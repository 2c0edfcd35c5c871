import Svg, { Circle, Path } from 'react-native-svg';

/** Two tickets, one behind the other. */
export const CouponsPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 25 25" fill="none" aria-hidden>
    <Path d="m5.2 5.6 14.2-2.5a1.6 1.6 0 0 1 1.9 1.3l.4 2.5-17.6 3.1-.3-2.4a1.6 1.6 0 0 1 1.4-2z" fill="#FFB554" />
    <Path
      d="M2.5 10a1.8 1.8 0 0 1 1.8-1.8h16.4a1.8 1.8 0 0 1 1.8 1.8v2.4a2.1 2.1 0 0 0 0 4.2V19a1.8 1.8 0 0 1-1.8 1.8H4.3A1.8 1.8 0 0 1 2.5 19v-2.4a2.1 2.1 0 0 0 0-4.2z"
      fill="#FF4F81"
    />
    <Path d="m9.6 17.6 5.8-6.2" stroke="#fff" strokeWidth="1.7" strokeLinecap="round" />
    <Circle cx="9.9" cy="12" r="1.5" fill="#fff" />
    <Circle cx="15.1" cy="17" r="1.5" fill="#fff" />
  </Svg>
);
