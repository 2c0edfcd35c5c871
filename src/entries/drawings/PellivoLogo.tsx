import Svg, { Path, Rect } from 'react-native-svg';

/** The logo of the partner pharmacy. */
export const PellivoLogo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64">
    <Path d="M8 46C6 22 24 8 56 8c2 30-14 48-38 46l-8 6-4-4 2-10Z" fill="#BFEBD0" />
    <Rect x={21} y={12} width={18} height={40} rx={9} transform="rotate(45 30 32)" fill="#ffffff" />
    <Path d="M21 32h18v11a9 9 0 0 1-18 0Z" transform="rotate(45 30 32)" fill="#1E9E57" />
    <Rect
      x={21}
      y={12}
      width={18}
      height={40}
      rx={9}
      transform="rotate(45 30 32)"
      stroke="#1E9E57"
      strokeWidth={3}
      fill="none"
    />
  </Svg>
);
