import { useId } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

/** The picture at the top of the page, if the shop has set none. */
export const DiscoverPicture = () => {
  const gradient = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 185" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <SvgGradient id={gradient} from="#FE65A7" to="#FF9A5C" way="corner" />
      <Rect width="390" height="185" fill={`url(#${gradient})`} />
      <Circle cx="52" cy="40" r="78" fill="#fff" opacity="0.14" />
      <Circle cx="346" cy="150" r="92" fill="#fff" opacity="0.12" />
      <Path
        d="M196 62h38l52 52a9 9 0 0 1 0 13l-31 31a9 9 0 0 1-13 0l-52-52V68a6 6 0 0 1 6-6z"
        fill="#fff"
        opacity="0.9"
      />
      <Circle cx="210" cy="82" r="7" fill="#FE7E95" />
      <Path d="M258 116c-7-11-23-3-15 10l13 13 4-18c2-5 1-4-2-5z" fill="#FE7E95" />
      <Path d="M112 62l5 14 14 5-14 5-5 14-5-14-14-5 14-5z" fill="#fff" opacity="0.8" />
      <Path d="M318 44l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill="#fff" opacity="0.8" />
    </Svg>
  );
};
