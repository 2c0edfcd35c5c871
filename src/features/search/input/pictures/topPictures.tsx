import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';

const SIZE = moderateScale(72);

/** A cup with a heart on it. */
export const TopProductPicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 72 72" fill="none" aria-hidden>
    <Path d="M20 16H9c0 12 5 19 14 20M52 16h11c0 12-5 19-14 20" stroke="#F5A90B" strokeWidth="5" />
    <Path d="M18 10h36v16c0 13-7 21-18 21s-18-8-18-21z" fill="#FFD45C" />
    <Path d="M18 10h11v34c-7-3-11-9-11-18z" fill="#FFE799" />
    <Path d="M32 46h8v8h-8z" fill="#F5A90B" />
    <Rect x="21" y="53" width="30" height="9" rx="3" fill="#B46C00" />
    <Path d="M36 36c-6-4-9-7-9-11a4.5 4.5 0 0 1 9-1.5 4.5 4.5 0 0 1 9 1.5c0 4-3 7-9 11z" fill="#F2554B" />
    <Path d="M62 4v8M58 8h8M8 46v6M5 49h6" stroke="#FF9812" strokeWidth="2.4" strokeLinecap="round" />
  </Svg>
);

/** A clinic with a crown. */
export const TopBrandPicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 72 72" fill="none" aria-hidden>
    <Rect x="13" y="30" width="46" height="34" rx="4" fill="#fff" />
    <Path d="M9 28h54l-3 11H12z" fill="#338BFF" />
    <Path d="M20 28h11v11H19zM42 28h11l1 11H42z" fill="#ADD1FF" />
    <Rect x="30" y="48" width="12" height="16" rx="2" fill="#338BFF" />
    <Path d="M21 46v8M17 50h8M51 46v8M47 50h8" stroke="#F2554B" strokeWidth="3" strokeLinecap="round" />
    <Path d="m23 22-3-14 9 6 7-10 7 10 9-6-3 14z" fill="#FFC94D" />
    <Circle cx="36" cy="15" r="3" fill="#F2554B" />
  </Svg>
);
