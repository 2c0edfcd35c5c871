import { useId } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

/** A thumbs-up, in the colour of the tab below the chip. */
export const RecommendedPicture = () => {
  const gradient = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 82 77" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <SvgGradient id={gradient} from="#5FDCC0" to="#00AF91" />
      <Rect width="82" height="77" fill={`url(#${gradient})`} />
      <Path
        d="M36 26c4-4 5-8 5-13 6-1 8 4 7 9l-1 5h10c4 0 6 3 5 7l-3 12c-1 3-3 4-6 4H36z"
        fill="#fff"
        stroke="#fff"
        strokeWidth="2"
        strokeLinejoin="round"
      />
      <Path d="M23 26h9v25h-9z" fill="#FFD27A" stroke="#FFD27A" strokeWidth="2" strokeLinejoin="round" />
      <Path
        d="m67 10 1.600 4.400L73 16l-4.400 1.600L67 22l-1.600-4.400L61 16l4.400-1.600zM15 10l1 3 3 1-3 1-1 3-1-3-3-1 3-1z"
        fill="#fff"
      />
    </Svg>
  );
};
