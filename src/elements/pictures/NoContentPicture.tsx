import { useId } from 'react';
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { SvgGradient } from './SvgGradient';

/** An empty clipboard under a magnifying glass. */
export const NoContentPicture = () => {
  // Unique: a browser takes the first gradient with this id on the whole page, even from a hidden picture.
  const id = useId();
  return (
    <Svg width={168} height={140} viewBox="0 0 168 140" fill="none" aria-hidden>
      <SvgGradient id={`${id}sheet`} from="#fff" to="#EBF4FF" />
      <SvgGradient id={`${id}glass`} from="#51C7FE" to="#338BFF" way="corner" />
      <Circle cx="84" cy="66" r="58" fill="#EBF4FF" />
      <Ellipse cx="84" cy="130" rx="46" ry="5" fill="#D8E2E6" opacity="0.6" />
      <Rect x="50" y="26" width="66" height="86" rx="10" fill={`url(#${id}sheet)`} stroke="#BBDEFB" strokeWidth="2" />
      <Rect x="68" y="19" width="30" height="14" rx="7" fill="#90C0FF" />
      <Path d="M62 50h42M62 63h42M62 76h24" stroke="#D8E2E6" strokeWidth="5" strokeLinecap="round" />
      <Circle cx="106" cy="86" r="20" fill="#fff" fillOpacity="0.85" stroke={`url(#${id}glass)`} strokeWidth="7" />
      <Path d="m121 101 13 14" stroke={`url(#${id}glass)`} strokeWidth="9" strokeLinecap="round" />
      <Path d="M99 92c3.5-4 10.5-4 14 0" stroke="#338BFF" strokeWidth="3" strokeLinecap="round" />
      <Circle cx="100" cy="82" r="2.2" fill="#338BFF" />
      <Circle cx="112" cy="82" r="2.2" fill="#338BFF" />
      <Path d="M30 40v10M25 45h10M140 30v8M136 34h8" stroke="#51C7FE" strokeWidth="3" strokeLinecap="round" />
      <Circle cx="32" cy="86" r="3.5" fill="#FFB554" />
    </Svg>
  );
};
