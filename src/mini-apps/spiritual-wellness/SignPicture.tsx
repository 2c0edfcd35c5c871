import Svg, { Circle, Path } from 'react-native-svg';
import type { SignKey } from './signs';

type Drawing = { night: string; glow: string; lines: string; circles?: [x: number, y: number, radius: number][] };

const DRAWINGS: Record<SignKey, Drawing> = {
  Aries: {
    night: '#F2545B',
    glow: '#FF8A73',
    lines: 'M24 37V20c0-6-3-9-7-9s-6 3-6 6 2 5 4 5M24 20c0-6 3-9 7-9s6 3 6 6-2 5-4 5',
  },
  Taurus: {
    night: '#3FA46A',
    glow: '#72C98A',
    lines: 'M13 10c1 7 6 10 11 10s10-3 11-10',
    circles: [[24, 29, 9]],
  },
  Gemini: {
    night: '#F2A33A',
    glow: '#FFC96B',
    lines: 'M13 11c7 3 15 3 22 0M13 37c7-3 15-3 22 0M19 13v22M29 13v22',
  },
  Cancer: {
    night: '#5B8DEF',
    glow: '#8DB4FF',
    lines: 'M12 18c4-8 16-9 24-4M36 30c-4 8-16 9-24 4',
    circles: [
      [16, 19, 4],
      [32, 29, 4],
    ],
  },
  Leo: {
    night: '#F07F2E',
    glow: '#FFB054',
    lines: 'M19.500 24.500c-3-5-4-13.500 4-14.500s10 7 7 13-4 13 1 14 5-1 5-3',
    circles: [[16, 28, 4.5]],
  },
  Virgo: {
    night: '#2E9C93',
    glow: '#67C9B8',
    lines: 'M10 13c3 0 4 2 4 5v16M14 18c0-6 7-6 7 0v16M21 18c0-6 7-6 7 0v13c0 4 3 6 7 7M28 22c3-5 9-3 8 2s-6 9-12 12',
  },
  Libra: {
    night: '#E0679B',
    glow: '#FF9CC2',
    lines: 'M11 37h26M11 30h8c-4-3-5-6-5-9 0-6 5-10 10-10s10 4 10 10c0 3-1 6-5 9h8',
  },
  Scorpio: {
    night: '#8C3F8E',
    glow: '#C071BE',
    lines: 'M10 13c3 0 4 2 4 5v16M14 18c0-6 7-6 7 0v16M21 18c0-6 7-6 7 0v13c0 4 4 5 9 3M33 29l4 5-5 4',
  },
  Sagittarius: {
    night: '#7A5AE0',
    glow: '#A68DF8',
    lines: 'M12 36 36 12M24 12h12v12M15 23l10 10',
  },
  Capricorn: {
    night: '#5A6B86',
    glow: '#8FA2BF',
    lines: 'M10 12c4 0 5 3 5 7v11M15 20c0-7 9-8 9 0v10c0 4-2 7-6 8M24 28c0-6 11-7 11 0s-9 7-11 1',
  },
  Aquarius: {
    night: '#2B93D1',
    glow: '#69C3F2',
    lines: 'M9 21l6-5 5 5 6-5 5 5 7-5M9 32l6-5 5 5 6-5 5 5 7-5',
  },
  Pisces: {
    night: '#3F63B8',
    glow: '#7A9BE8',
    lines: 'M14 10c6 8 6 20 0 28M34 10c-6 8-6 20 0 28M12 24h24',
  },
};

/** The sign's symbol in the evening sky. */
export const SignPicture = ({ sign, size }: { sign: SignKey; size: number }) => {
  const { night, glow, lines, circles = [] } = DRAWINGS[sign];
  const pen = { stroke: '#fff', strokeWidth: 3.2, fill: 'none' };
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" aria-hidden>
      <Circle cx="32" cy="32" r="31" fill={night} />
      <Path d="M4 45a31 31 0 0 0 56 0c-16-9-38-11-56 0z" fill={glow} opacity={0.55} />
      <Circle
        cx="32"
        cy="32"
        r="28"
        stroke="#fff"
        strokeWidth="1"
        strokeDasharray="0.5 5.500"
        strokeLinecap="round"
        fill="none"
      />
      <Path
        d="m14 16 1 3 3 1-3 1-1 3-1-3-3-1 3-1zM52 39l.8 2.200 2.200.8-2.200.8-.8 2.200-.8-2.200-2.200-.8 2.200-.8z"
        fill="#FFE9A8"
      />
      <Path
        d={lines}
        transform="translate(10.400 10.400) scale(.9)"
        strokeLinecap="round"
        strokeLinejoin="round"
        {...pen}
      />
      {circles.map(([x, y, radius]) => (
        <Circle key={x} cx={10.4 + x * 0.9} cy={10.4 + y * 0.9} r={radius * 0.9} {...pen} strokeWidth={2.9} />
      ))}
    </Svg>
  );
};
