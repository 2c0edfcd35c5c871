import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

type Props = { size?: number };

type DrawingProps = { size: number; grid: number; children: ReactNode };

/** The extra `View` keeps a browser from shrinking the picture beside a long text. */
const Drawing = ({ size, grid, children }: DrawingProps) => (
  <View>
    <Svg width={size} height={size} viewBox={`0 0 ${grid} ${grid}`} fill="none" aria-hidden>
      {children}
    </Svg>
  </View>
);

export const MedalPicture = ({ size = 17 }: Props) => (
  <Drawing size={size} grid={17}>
    <Path d="m5 9-2 6.5 3.3-1.3L8.5 17l2.2-2.8 3.3 1.3L12 9z" fill="#FF9812" />
    <Circle cx="8.5" cy="6.5" r="6" fill="#FFC94D" />
    <Path d="m8.5 3.2 1 2.1 2.3.3-1.7 1.6.4 2.3-2-1.1-2 1.1.4-2.3-1.7-1.6 2.3-.3z" fill="#fff" />
  </Drawing>
);

export const RosettePicture = ({ size = 17 }: Props) => (
  <Drawing size={size} grid={17}>
    <Path
      d="m8.5.8 2 1.5 2.5-.1.7 2.4 2 1.5-.8 2.4.8 2.4-2 1.5-.7 2.4-2.5-.1-2 1.5-2-1.5-2.5.1-.7-2.4-2-1.5.8-2.4-.8-2.4 2-1.5.7-2.4 2.5.1z"
      fill="#338BFF"
    />
    <Path d="m5.6 8.6 2 2 3.8-4" stroke="#fff" strokeWidth="1.6" strokeLinecap="round" strokeLinejoin="round" />
  </Drawing>
);

export const TicketPicture = ({ size = 17 }: Props) => (
  <Drawing size={size} grid={17}>
    <Path
      d="M1.5 4.5a1.5 1.5 0 0 1 1.5-1.5h11a1.5 1.5 0 0 1 1.5 1.5V7a1.5 1.5 0 0 0 0 3v2.5a1.5 1.5 0 0 1-1.5 1.5H3a1.5 1.5 0 0 1-1.5-1.5V10a1.5 1.5 0 0 0 0-3z"
      fill="#F2554B"
    />
    <Path d="m6 11 5-5" stroke="#fff" strokeWidth="1.4" strokeLinecap="round" />
    <Circle cx="6.3" cy="6.3" r="1.2" fill="#fff" />
    <Circle cx="10.7" cy="10.7" r="1.2" fill="#fff" />
  </Drawing>
);

export const GiftPicture = ({ size = 15 }: Props) => (
  <Drawing size={size} grid={15}>
    <Rect x="1.5" y="6.5" width="12" height="7.5" rx="1.2" fill="#F2554B" />
    <Rect x=".7" y="4" width="13.6" height="3.4" rx="1" fill="#FF7D6E" />
    <Path d="M7.5 4v10" stroke="#FFD9D4" strokeWidth="1.8" />
    <Path
      d="M7.5 4C5.5 4 3.5 3.2 4 1.7 4.6.3 7 1.5 7.5 4zm0 0c2 0 4-.8 3.5-2.3C10.4.3 8 1.5 7.5 4z"
      stroke="#F2554B"
      strokeWidth="1.2"
    />
  </Drawing>
);

export const FlamePicture = ({ size = 16 }: Props) => (
  <Drawing size={size} grid={16}>
    <Path
      d="M8.6.8c.5 2.6 4.9 4.5 4.9 8.8A5.4 5.4 0 0 1 8 15.2a5.4 5.4 0 0 1-5.5-5.4c0-2 1-3.3 2-4.4.3 1 .8 1.7 1.6 2C6.4 4.9 7 2.5 8.6.8z"
      fill="#FF7433"
    />
    <Path
      d="M8.1 8c.3 1.4 2.2 2 2.2 4A2.3 2.3 0 0 1 8 14.2a2.3 2.3 0 0 1-2.3-2.3c0-1.7 1.7-2.3 2.4-3.9z"
      fill="#FFD54F"
    />
  </Drawing>
);
