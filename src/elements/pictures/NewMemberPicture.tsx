import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { SvgGradient } from './SvgGradient';

/** A member's card with a portrait, a check mark and a heart. */
export const NewMemberPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 176" preserveAspectRatio="xMidYMid slice" fill="none" aria-hidden>
    <SvgGradient id="new-member-sky" from="#D6E8FF" to="#F1F7FF" />
    <Rect width="390" height="176" fill="url(#new-member-sky)" />
    <Circle cx="58" cy="36" r="46" fill="#fff" opacity="0.5" />
    <Circle cx="340" cy="128" r="62" fill="#fff" opacity="0.5" />
    <Ellipse cx="195" cy="160" rx="128" ry="9" fill="#ADD1FF" opacity="0.5" />

    <G transform="rotate(-4 195 92)">
      <Rect x="106" y="34" width="178" height="116" rx="16" fill="#fff" />
      <Path d="M106 50a16 16 0 0 1 16-16h146a16 16 0 0 1 16 16v8H106z" fill="#338BFF" />
      <Rect x="178" y="42" width="34" height="7" rx="3.5" fill="#fff" opacity="0.7" />
      <Circle cx="146" cy="102" r="27" fill="#FFE0EC" />
      <Path d="M131 106c-2-17 4-25 15-25s17 8 15 25z" fill="#7A4A36" />
      <Path d="M125 120c3-9 10-13 21-13s18 4 21 13a27 27 0 0 1-42 0z" fill="#FF6B9D" />
      <Circle cx="146" cy="98" r="11" fill="#FFDDBF" />
      <Path d="M135 97c0-7 4-11 11-11s11 4 11 11c-5-1-8-3-10-6-2 4-6 6-12 6z" fill="#7A4A36" />
      <Path d="M142.5 102c2 2 5 2 7 0" stroke="#16191A" strokeWidth="1.4" strokeLinecap="round" />
      <Rect x="186" y="80" width="76" height="9" rx="4.5" fill="#ADD1FF" />
      <Rect x="186" y="97" width="58" height="9" rx="4.5" fill="#DFE9ED" />
      <Rect x="186" y="114" width="68" height="9" rx="4.5" fill="#DFE9ED" />
    </G>

    <Circle cx="292" cy="132" r="21" fill="#21C65B" />
    <Path d="m283 132 6.5 6.5 12-13" stroke="#fff" strokeWidth="4" strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M84 126c-10-7-15-12-15-18a7.5 7.5 0 0 1 15-2.5 7.5 7.5 0 0 1 15 2.500c0 6-5 11-15 18z" fill="#F2554B" />
    <Path d="M318 44v16M310 52h16M52 74v10M47 79h10" stroke="#338BFF" strokeWidth="3" strokeLinecap="round" />
  </Svg>
);
