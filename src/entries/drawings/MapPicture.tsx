import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A piece of a town with a pin in it. */
export const MapPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 28 28" aria-hidden>
    <Rect x="2" y="4" width="24" height="20" rx="6" fill="#DDF3E4" />
    <Path d="M2 17 14 24H8a6 6 0 0 1-6-6z" fill="#A9D8FF" />
    <Path d="m3 9 23 9M11 4 8 24" stroke="#fff" strokeWidth="2.4" />
    <Path d="M18 5a5.4 5.4 0 0 1 5.4 5.4C23.4 14 18 19 18 19s-5.4-5-5.4-8.6A5.4 5.4 0 0 1 18 5z" fill="#FF5C7A" />
    <Circle cx="18" cy="10.4" r="2" fill="#fff" />
  </Svg>
);
