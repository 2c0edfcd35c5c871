import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';
import { moderateScale } from '@/elements/scaling';

/** A rejected bank card. */
export const PaymentFailedPicture = () => (
  <Svg width={moderateScale(146)} height={moderateScale(100)} viewBox="0 0 146 100" fill="none" aria-hidden>
    <SvgGradient id="failed-card" from="#51C7FE" to="#338BFF" way="corner" />
    <Circle cx="73" cy="46" r="44" fill="#EBF4FF" />
    <Ellipse cx="73" cy="95" rx="38" ry="4" fill="#D8E2E6" opacity="0.7" />
    <Rect x="28" y="24" width="82" height="52" rx="8" fill="url(#failed-card)" transform="rotate(-8 69 50)" />
    <Path d="m27 43 81-11.4 1.5 10.4-81 11.4z" fill="#143866" opacity="0.5" />
    <Path d="m39 65 22-3" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
    <Circle cx="107" cy="68" r="17" fill="#fff" />
    <Circle cx="107" cy="68" r="14" fill="#E8463A" />
    <Path d="m102 63 10 10m0-10-10 10" stroke="#fff" strokeWidth="3.5" strokeLinecap="round" />
  </Svg>
);
