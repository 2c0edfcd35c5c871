import { type ReactNode, useId } from 'react';
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';

const TOOTH =
  'M57 29c-9-6-21-8-28 0-8 9-5 22-1 31 4 10 3 33 12 33s6-21 17-21 8 21 17 21 8-23 12-33c4-9 7-22-1-31-7-8-19-6-28 0Z';

const Sparkle = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <Path
    d="M0-10C1.5-3 3-1.5 10 0 3 1.5 1.5 3 0 10-1.5 3-3 1.5-10 0-3-1.5-1.5-3 0-10Z"
    fill="#FFB554"
    transform={`translate(${x} ${y}) scale(${size})`}
  />
);

const Smile = () => (
  <G>
    <Circle cx="46" cy="49" r="2.8" fill="#143866" />
    <Circle cx="68" cy="49" r="2.8" fill="#143866" />
    <Path d="M50 56c3 4.5 11 4.5 14 0" stroke="#143866" strokeWidth="2.6" strokeLinecap="round" />
    <Ellipse cx="40" cy="56" rx="4" ry="2.6" fill="#FFB3C7" />
    <Ellipse cx="74" cy="56" rx="4" ry="2.6" fill="#FFB3C7" />
  </G>
);

/** What is drawn on the tooth, by the quiz's type. */
const DETAILS: Record<string, ReactNode> = {
  scaling: (
    <G>
      <Smile />
      <G transform="translate(88 74) rotate(-42)">
        <Rect x="-5" y="-30" width="10" height="52" rx="5" fill="#00B2BF" />
        <Rect x="-15" y="-29" width="11" height="18" rx="2.5" fill="#fff" stroke="#90C0FF" strokeWidth="2" />
        <Path d="M-14-23.5h9M-14-17h9" stroke="#90C0FF" strokeWidth="1.6" />
      </G>
      <Sparkle x={22} y={26} size={0.9} />
      <Sparkle x={90} y={22} size={0.6} />
    </G>
  ),
  filling: (
    <G>
      <Smile />
      <Path d="M66 24c7-2.5 15-.5 19 6 3 5 3 11 1.5 16-8 1-11-4-12-9-6 0-10-6-8.5-13Z" fill="#338BFF" />
      <Path d="M76 31c3 .5 5 2.5 6 5.5" stroke="#ADE0FF" strokeWidth="2.6" strokeLinecap="round" />
      <Sparkle x={96} y={21} size={0.8} />
    </G>
  ),
  wisdom: (
    <G>
      <Circle cx="46" cy="49" r="2.8" fill="#143866" />
      <Circle cx="68" cy="49" r="2.8" fill="#143866" />
      <Path d="M51 59c3-3.5 9-3.5 12 0" stroke="#143866" strokeWidth="2.6" strokeLinecap="round" />
      <Path d="m92 14-11 15h8l-4 13 13-17h-8l2-11Z" fill="#FF9812" />
      <Path d="m20 20-7 10h5l-2 8 8-11h-5l1-7Z" fill="#FFB554" />
    </G>
  ),
  retainer: (
    <G>
      <Smile />
      <Path d="M20 67c14 12 60 12 74 0" stroke="#FF8FB1" strokeWidth="9" strokeLinecap="round" />
      <Path d="M20 64c14 12 60 12 74 0" stroke="#fff" strokeWidth="2.4" strokeLinecap="round" />
      <Sparkle x={92} y={24} size={0.8} />
    </G>
  ),
};

const GENERAL = (
  <G>
    <Smile />
    <Sparkle x={94} y={24} size={0.9} />
    <Sparkle x={20} y={34} size={0.6} />
  </G>
);

type Props = {
  size: number;
  /** Without a known type the tooth is a healthy one. */
  quizType?: string;
  /** Draws a map pin instead, for the question where the clinic should be. */
  isLocation?: boolean;
};

/** A tooth that shows the topic of the quiz. */
export const QuizPicture = ({ size, quizType = '', isLocation = false }: Props) => {
  const id = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 114 114" fill="none" aria-hidden>
      <Defs>
        <LinearGradient id={`${id}tooth`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.3" stopColor="#fff" />
          <Stop offset="1" stopColor="#D3EAFF" />
        </LinearGradient>
      </Defs>
      <SvgGradient id={`${id}pin`} from="#51C7FE" to="#338BFF" />
      <Ellipse cx="57" cy="101" rx="26" ry="4.5" fill="#143866" opacity="0.12" />
      {isLocation ? (
        <G>
          <Path
            d="M57 10c-21 0-36 15.5-36 35 0 25 36 55 36 55s36-30 36-55c0-19.5-15-35-36-35Z"
            fill={`url(#${id}pin)`}
          />
          <Circle cx="57" cy="45" r="25" fill="#fff" />
          <Path d={TOOTH} fill="#D3EAFF" stroke="#338BFF" strokeWidth="5" transform="translate(31 19) scale(0.455)" />
        </G>
      ) : (
        <G>
          <Path d={TOOTH} fill={`url(#${id}tooth)`} stroke="#90C0FF" strokeWidth="3" strokeLinejoin="round" />
          {DETAILS[quizType] ?? GENERAL}
        </G>
      )}
    </Svg>
  );
};
