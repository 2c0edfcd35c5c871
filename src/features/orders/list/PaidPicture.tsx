import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';

/** A receipt with a check mark, and some confetti. */
export const PaidPicture = () => (
  <Svg width={moderateScale(146)} height={moderateScale(100)} viewBox="0 0 146 100" fill="none" aria-hidden>
    <Circle cx="73" cy="52" r="44" fill="#EFF6FF" />
    <Path d="M48 14h50v70l-8-5-8.500 5-8.500-5-8.500 5-8.500-5-8 5z" fill="#fff" stroke="#ADD1FF" strokeWidth="2" />
    <Rect x="57" y="26" width="32" height="4" rx="2" fill="#DFE9ED" />
    <Rect x="57" y="35" width="22" height="4" rx="2" fill="#DFE9ED" />
    <Circle cx="73" cy="58" r="13" fill="#34C77B" />
    <Path d="m67 58 4.500 4.500 8-9" stroke="#fff" strokeWidth="3" strokeLinecap="round" strokeLinejoin="round" />
    <Rect x="18" y="22" width="7" height="7" rx="1.500" fill="#FFC94D" transform="rotate(20 21 25)" />
    <Rect x="122" y="30" width="7" height="7" rx="1.500" fill="#F2554B" transform="rotate(-18 125 33)" />
    <Circle cx="28" cy="70" r="4" fill="#34BFFF" />
    <Circle cx="118" cy="74" r="3" fill="#338BFF" />
  </Svg>
);
