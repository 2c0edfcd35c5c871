import Svg, { Circle, Path } from 'react-native-svg';

const SIDE = 64;

const Face = ({ cheeks }: { cheeks: string }) => (
  <>
    <Circle cx="32" cy="30" r="12" fill="#FFDDBF" />
    <Circle cx="28" cy="30" r="1.4" fill="#16191A" />
    <Circle cx="36" cy="30" r="1.4" fill="#16191A" />
    <Path d="M28.5 35c2 2 5 2 7 0" stroke="#16191A" strokeWidth="1.4" strokeLinecap="round" fill="none" />
    <Circle cx="25.5" cy="33.5" r="1.8" fill={cheeks} />
    <Circle cx="38.5" cy="33.5" r="1.8" fill={cheeks} />
  </>
);

export const MalePicture = () => (
  <Svg width={SIDE} height={SIDE} viewBox="0 0 64 64" aria-hidden>
    <Circle cx="32" cy="32" r="30" fill="#D6E8FF" />
    <Path d="M14 56c2-9 9-13 18-13s16 4 18 13a30 30 0 0 1-36 0z" fill="#338BFF" />
    <Face cheeks="#FFC3A0" />
    <Path d="M19 29c-1-9 5-14 13-14s14 5 13 14c-2-4-4-6-7-7-5 2-11 2-14 0-3 1-4 3-5 7z" fill="#43494C" />
  </Svg>
);

export const FemalePicture = () => (
  <Svg width={SIDE} height={SIDE} viewBox="0 0 64 64" aria-hidden>
    <Circle cx="32" cy="32" r="30" fill="#FFE0EC" />
    <Path d="M17 44c-2-19 3-30 15-30s17 11 15 30z" fill="#7A4A36" />
    <Path d="M14 56c2-9 9-13 18-13s16 4 18 13a30 30 0 0 1-36 0z" fill="#FF6B9D" />
    <Face cheeks="#FFB0C0" />
    <Path d="M20 29c0-8 5-12 12-12s12 4 12 12c-5-1-9-3-11-7-2 4-7 6-13 7z" fill="#7A4A36" />
  </Svg>
);

export const RainbowPicture = () => (
  <Svg width={SIDE} height={SIDE} viewBox="0 0 64 64" fill="none" aria-hidden>
    <Circle cx="32" cy="32" r="30" fill="#EDE9FE" />
    {['#F63F7C', '#FF9812', '#FFD312', '#21C65B', '#338BFF', '#905DFF'].map((color, index) => (
      <Path
        key={color}
        d={`M${11 + index * 3} 42a${21 - index * 3} ${21 - index * 3} 0 0 1 ${42 - index * 6} 0`}
        stroke={color}
        strokeWidth="3.2"
      />
    ))}
    <Circle cx="15" cy="43" r="6" fill="#fff" />
    <Circle cx="49" cy="43" r="6" fill="#fff" />
  </Svg>
);
