import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';

/** A bank card in front of a calendar. */
export const InstallmentsPicture = () => (
  <Svg width={moderateScale(70)} height={moderateScale(64)} viewBox="0 0 70 64" fill="none" aria-hidden>
    <Rect x="17" y="9" width="42" height="40" rx="7" fill="#fff" />
    <Path d="M17 16a7 7 0 0 1 7-7h28a7 7 0 0 1 7 7v5H17z" fill="#FFC93C" />
    <Path d="M28 5v8M48 5v8" stroke="#143866" strokeWidth="3" strokeLinecap="round" />
    <Path d="M25 28h6M35 28h6M45 28h6M25 36h6M35 36h6M45 36h6" stroke="#ADD1FF" strokeWidth="5" strokeLinecap="round" />
    <Path d="M25 28h6M35 28h6" stroke="#338BFF" strokeWidth="5" strokeLinecap="round" />
    <Rect x="4" y="33" width="38" height="25" rx="5" fill="#143866" transform="rotate(-8 23 45)" />
    <Path d="m4.6 43.2 36.4-5.1.8 5.4-36.4 5.1z" fill="#51C7FE" />
    <Circle cx="56" cy="49" r="11" fill="#F2554B" />
    <Path d="m52 53 8-8" stroke="#fff" strokeWidth="2.4" strokeLinecap="round" />
    <Circle cx="52.5" cy="45.5" r="2" stroke="#fff" strokeWidth="1.8" />
    <Circle cx="59.5" cy="52.5" r="2" stroke="#fff" strokeWidth="1.8" />
  </Svg>
);
