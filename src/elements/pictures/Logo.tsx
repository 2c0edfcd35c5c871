import Svg, { Path, Rect, Text } from 'react-native-svg';

type Props = { width?: number; height?: number };

/** The mark of Tavoro beside its name. */
export const Logo = ({ width = 68, height = 16 }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 68 16" fill="none" role="img" aria-label="Tavoro">
    <Rect width="16" height="16" rx="4.5" fill="#338BFF" />
    <Path d="M4.3 5.3h7.4M8 5.3v6" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    <Path d="M11.4 9.6v3M9.9 11.1h3" stroke="#ADE0FF" strokeWidth="1.3" strokeLinecap="round" />
    <Text x="20" y="12.4" fontSize="13" fontWeight="700" fontFamily="NotoSansThai-Bold" fill="#143866">
      Tavoro
    </Text>
  </Svg>
);
