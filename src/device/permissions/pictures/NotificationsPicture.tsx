import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

/** A phone that rings with an offer. */
export const NotificationsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 208" preserveAspectRatio="xMidYMid slice" fill="none" aria-hidden>
    <SvgGradient id="notifications-sky" from="#51C7FE" to="#338BFF" way="corner" />
    <SvgGradient id="notifications-bell" from="#FFD86B" to="#FFB02E" />
    <Rect width="390" height="208" fill="url(#notifications-sky)" />
    <Circle cx="195" cy="150" r="150" fill="#fff" opacity="0.1" />
    <Circle cx="195" cy="150" r="108" fill="#fff" opacity="0.12" />
    <Path
      d="M44 58h18M53 49v18M330 128h14M337 121v14"
      stroke="#fff"
      strokeWidth="3"
      strokeLinecap="round"
      opacity="0.7"
    />
    <Circle cx="92" cy="112" r="5" fill="#fff" opacity="0.6" />
    <Circle cx="310" cy="60" r="7" fill="#fff" opacity="0.5" />

    <Rect x="138" y="38" width="114" height="200" rx="18" fill="#16304F" />
    <Rect x="145" y="45" width="100" height="190" rx="12" fill="#fff" />
    <Rect x="180" y="51" width="30" height="6" rx="3" fill="#16304F" />
    <Rect x="155" y="152" width="80" height="10" rx="5" fill="#DCEBFB" />
    <Rect x="155" y="170" width="56" height="10" rx="5" fill="#DCEBFB" />
    <Rect x="155" y="188" width="70" height="10" rx="5" fill="#DCEBFB" />

    <Rect x="100" y="74" width="190" height="62" rx="16" fill="#0C4FA8" opacity="0.18" />
    <Rect x="100" y="70" width="190" height="62" rx="16" fill="#fff" />
    <Rect x="166" y="86" width="96" height="10" rx="5" fill="#338BFF" />
    <Rect x="166" y="105" width="72" height="9" rx="4.5" fill="#BFD9F5" />
    <G>
      <Circle cx="134" cy="101" r="21" fill="#FFF4D9" />
      <Path
        d="M134 88c-5.5 0-9 4.2-9 9.4v5.2l-2.6 4.3c-.6 1 .1 2.3 1.3 2.3h20.6c1.2 0 1.9-1.3 1.3-2.3l-2.6-4.3v-5.2c0-5.2-3.5-9.4-9-9.4Z"
        fill="url(#notifications-bell)"
      />
      <Path d="M130.5 112a3.7 3.7 0 0 0 7 0Z" fill="#FFB02E" />
    </G>
    <Circle cx="286" cy="74" r="13" fill="#E8463A" />
    <Path d="M282.5 71.5 286 69v10" stroke="#fff" strokeWidth="2.6" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
