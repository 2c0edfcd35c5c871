import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '../scaling';

const WIDTH = moderateScale(140);

/** A phone with a heart, a ticket and a calendar around it. */
export const WelcomePicture = () => (
  <Svg width={WIDTH} height={WIDTH * 1.1} viewBox="0 0 140 154" fill="none" aria-hidden style={[{ flexShrink: 1 }]}>
    <Circle cx="70" cy="80" r="62" fill="#EFF6FF" />
    <Rect x="42" y="24" width="58" height="112" rx="12" fill="#fff" stroke="#338BFF" strokeWidth="3" />
    <Rect x="60" y="30" width="22" height="5" rx="2.5" fill="#ADD1FF" />
    <Path d="M71 84C61 77 56 72 56 66a7.5 7.5 0 0 1 15-2.5 7.5 7.5 0 0 1 15 2.500c0 6-5 11-15 18z" fill="#F2554B" />
    <Rect x="52" y="98" width="38" height="6" rx="3" fill="#ADD1FF" />
    <Rect x="52" y="110" width="26" height="6" rx="3" fill="#DFE9ED" />
    <Rect x="4" y="54" width="34" height="24" rx="5" fill="#FFC94D" transform="rotate(-12 21 66)" />
    <Path d="m15 70 12-10" stroke="#fff" strokeWidth="2.5" strokeLinecap="round" />
    <Rect x="102" y="88" width="32" height="32" rx="7" fill="#34BFFF" />
    <Path d="m110 105 6 6 11-13" stroke="#fff" strokeWidth="3.5" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
