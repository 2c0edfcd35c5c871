import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A bill with a percent sign. */
export const DiscountPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48" fill="none" aria-hidden>
    <Circle cx="24" cy="24" r="24" fill="#FFE6F4" />
    <Path d="M14 11h18v26l-3-2-3 2-3-2-3 2-3-2-3 2z" fill="#fff" stroke="#FF9CCB" strokeWidth="1.4" />
    <Rect x="18" y="16" width="10" height="2.4" rx="1.2" fill="#FFC4DF" />
    <Rect x="18" y="21" width="7" height="2.4" rx="1.2" fill="#FFC4DF" />
    <Circle cx="32" cy="30" r="8.5" fill="#F63FBC" />
    <Path d="m29 33 6-6" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    <Circle cx="29.5" cy="27.5" r="1.5" fill="#fff" />
    <Circle cx="34.5" cy="32.5" r="1.5" fill="#fff" />
  </Svg>
);
