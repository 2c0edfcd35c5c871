import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '../scaling';

/** A month's page with a day marked, and a clock. */
export const AppointmentPicture = () => (
  <Svg width={moderateScale(146)} height={moderateScale(100)} viewBox="0 0 146 100" fill="none" aria-hidden>
    <Circle cx="73" cy="52" r="44" fill="#EFF6FF" />
    <Rect x="42" y="20" width="62" height="60" rx="8" fill="#fff" stroke="#ADD1FF" strokeWidth="2" />
    <Path d="M42 36v-8a8 8 0 0 1 8-8h46a8 8 0 0 1 8 8v8z" fill="#338BFF" />
    <Path d="M57 14v12M89 14v12" stroke="#ADD1FF" strokeWidth="4" strokeLinecap="round" />
    <Path d="M51 46h8M65 46h8M79 46h8M51 57h8M51 68h8M65 68h8" stroke="#DFE9ED" strokeWidth="5" strokeLinecap="round" />
    <Circle cx="69" cy="57" r="7" fill="#FFC94D" />
    <Circle cx="99" cy="73" r="15" fill="#34C77B" stroke="#fff" strokeWidth="3" />
    <Path d="M99 65v8l6 4" stroke="#fff" strokeWidth="3" strokeLinecap="round" strokeLinejoin="round" />
    <Rect x="18" y="24" width="7" height="7" rx="1.5" fill="#F2554B" transform="rotate(20 21 27)" />
    <Circle cx="26" cy="70" r="4" fill="#34BFFF" />
    <Circle cx="126" cy="36" r="3" fill="#338BFF" />
  </Svg>
);
