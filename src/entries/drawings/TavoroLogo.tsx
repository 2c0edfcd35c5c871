import Svg, { Path } from 'react-native-svg';

export const TavoroLogo = () => (
  <Svg width={66} height={59} viewBox="0 0 66 59">
    <Path d="M8 10h44M30 10v40" stroke="#338BFF" strokeWidth={11} strokeLinecap="round" />
    <Path d="M42 42h16M50 34v16" stroke="#51C7FE" strokeWidth={7} strokeLinecap="round" />
  </Svg>
);
