import { useId } from 'react';
import Svg, { Path } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

const WHOLE =
  'M28.5 45C12 33 0 24 0 13.5 0 5.5 6 0 13.5 0c6 0 11.5 3.5 15 9 3.5-5.5 9-9 15-9C51 0 57 5.5 57 13.5 57 24 45 33 28.5 45z';
const CRACKED = `${WHOLE}M28.5 9l-5 8 8 5-7 8 4 15 1-14 8-9-8-5z`;

/** A faint heart behind a review. It has a crack if the rating is low. */
export const HeartPicture = ({ isCracked }: { isCracked: boolean }) => {
  // Unique for each heart: a browser takes a shared gradient from the first heart on the page, even if that one is hidden.
  const gradient = useId();
  const [from, to] = isCracked ? ['#CCE2FF', '#DBEBFF'] : ['#FFEDC2', '#FFF6E0'];
  return (
    <Svg width={57} height={46} viewBox="0 0 57 46" opacity={0.6} aria-hidden>
      <SvgGradient id={gradient} from={from} to={to} />
      <Path d={isCracked ? CRACKED : WHOLE} fill={`url(#${gradient})`} fillRule="evenodd" />
    </Svg>
  );
};
