import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { Fill } from './hydration/hydrationLevel';

const BODY =
  'M60 14c-26 0-45 17-45 39 0 12 6 22 15 29 0 6-3 12-8 17 9 0 18-3 24-8 5 1 9 1 14 1 26 0 45-17 45-39S86 14 60 14z';

/** The y coordinate of the water's surface. */
const LEVELS: Record<Fill, number> = { 1: 92, 2: 76, 3: 58, 4: 38, 5: 8 };

const MOUTHS: Record<Fill, string> = {
  1: 'M50 68c4-6 16-6 20 0',
  2: 'M51 65h18',
  3: 'M50 63c4 5 16 5 20 0',
  4: 'M48 62c5 9 19 9 24 0',
  5: 'M47 61h26c-1 10-7 14-13 14s-12-4-13-14z',
};

const INK = '#143866';

type Props = {
  fill: Fill;
  size: number;
  /** Draws a glass in its hand. With "straw" it also drinks from it. */
  holds?: 'glass' | 'straw';
};

/** The assistant, filled with water according to the user's progress. */
export const Ruvo = ({ fill, size, holds }: Props) => {
  const shape = useId();
  const level = LEVELS[fill];
  const line = { stroke: INK, strokeWidth: 4, strokeLinecap: 'round' as const, fill: 'none' };
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 120 120">
      <Defs>
        <ClipPath id={shape}>
          <Path d={BODY} />
        </ClipPath>
      </Defs>
      <Path d={BODY} fill="#fff" />
      <G clipPath={`url(#${shape})`}>
        <Path d={`M0 ${level}c15-7 25 7 40 0s25 7 40 0 25 7 40 0v112H0z`} fill="#8FD3FF" />
        <Path d={`M0 ${level + 9}c20 7 30-7 50 0s30-7 70 0v112H0z`} fill="#5FBDF8" opacity={0.55} />
        <Ellipse cx={34} cy={40} rx={5} ry={11} transform="rotate(35 34 40)" fill="#fff" opacity={0.7} />
      </G>
      <Path d={BODY} fill="none" stroke={INK} strokeWidth={3} strokeLinejoin="round" opacity={0.25} />
      {fill === 5 ? (
        <Path d="M40 50c2-6 10-6 12 0M68 50c2-6 10-6 12 0" {...line} />
      ) : (
        <>
          <Circle cx={46} cy={49} r={4.8} fill={INK} />
          <Circle cx={74} cy={49} r={4.8} fill={INK} />
          <Circle cx={47.6} cy={47.4} r={1.5} fill="#fff" />
          <Circle cx={75.6} cy={47.4} r={1.5} fill="#fff" />
        </>
      )}
      {fill === 1 && (
        <>
          <Path d="M37 41l11-5M83 41l-11-5" {...line} strokeWidth={3} />
          <Path d="M92 22c5 7 8 10 8 14a8 8 0 0 1-16 0c0-4 3-7 8-14z" fill="#5FBDF8" />
        </>
      )}
      <Path d={MOUTHS[fill]} {...line} fill={fill === 5 ? '#FF7A90' : 'none'} strokeLinejoin="round" />
      {fill > 2 && (
        <>
          <Ellipse cx={36} cy={60} rx={5} ry={3} fill="#FF9FB2" opacity={0.7} />
          <Ellipse cx={84} cy={60} rx={5} ry={3} fill="#FF9FB2" opacity={0.7} />
        </>
      )}
      {holds && (
        <>
          {holds === 'straw' && <Path d="M62 70c6 2 16 1 24-4l6 18" {...line} stroke="#FF8F3F" />}
          <Path d="M78 78h30l-4 34a4 4 0 0 1-4 4H86a4 4 0 0 1-4-4z" fill="#F2FAFF" stroke="#7CB8F5" strokeWidth={3} />
          <Path d="M80 90c5-3 9 3 13 0s9 3 13 0l-2.500 21a3 3 0 0 1-3 3H85.500a3 3 0 0 1-3-3z" fill="#3FB0F5" />
          <Ellipse cx={79} cy={98} rx={7} ry={5.5} fill="#fff" stroke={INK} strokeOpacity={0.3} strokeWidth={2.5} />
        </>
      )}
    </Svg>
  );
};

/** The picture of `DEFAULT_CUP`. */
export const RuvosMug = ({ size }: { size: number }) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 120 120">
    <Path d="M84 46h12c16 0 16 34 0 34H84" fill="none" stroke="#1F6FD8" strokeWidth={9} />
    <Rect x={20} y={30} width={68} height={70} rx={12} fill="#338BFF" />
    <Rect x={20} y={30} width={16} height={70} rx={8} fill="#fff" opacity={0.18} />
    <Ellipse cx={54} cy={31} rx={34} ry={8} fill="#1F6FD8" />
    <Ellipse cx={54} cy={32} rx={28} ry={5} fill="#9AD8FF" />
    <Path
      d="M54 50c-13 0-21 8-21 17 0 6 3 10 7 13 0 3-1 6-3 8 5 0 9-2 12-4h5c13 0 21-7 21-17s-8-17-21-17z"
      fill="#fff"
    />
    <Circle cx={47} cy={65} r={2.8} fill={INK} />
    <Circle cx={61} cy={65} r={2.8} fill={INK} />
    <Path d="M48 71c3 4 9 4 12 0" stroke={INK} strokeWidth={2.6} strokeLinecap="round" fill="none" />
    <Path
      d="M42 20c-4-5 4-7 0-13M56 20c-4-5 4-7 0-13"
      stroke="#BFE4FF"
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </Svg>
);
