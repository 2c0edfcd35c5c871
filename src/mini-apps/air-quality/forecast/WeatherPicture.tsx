import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';

const Sun = ({ x = 16, y = 16, size = 1 }) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Path
      d="M0-13.500v4M0 9.500v4M-13.500 0h4M9.500 0h4M-9.500-9.500l2.800 2.800M6.700 6.700l2.800 2.800M-9.500 9.500l2.800-2.800M6.700-6.700l2.800-2.800"
      stroke="#FFB300"
      strokeWidth={2.4}
      strokeLinecap="round"
    />
    <Circle r={7} fill="#FFC93C" />
  </G>
);

const Cloud = ({ color = '#B9CBDD', y = 0 }) => (
  <Path
    d="M9 25a6 6 0 0 1-.4-12 8.500 8.500 0 0 1 16-1.500A6.800 6.800 0 0 1 24 25z"
    fill={color}
    transform={`translate(0 ${y})`}
  />
);

const Rain = () => (
  <Path d="m11 24-2 5M17 24l-2 5M23 24l-2 5" stroke="#338BFF" strokeWidth={2.2} strokeLinecap="round" />
);

const DARK = '#8FA3B8';

const PICTURES: Record<string, ReactNode> = {
  '01': <Sun />,
  '02': (
    <>
      <Sun x={14} y={14} size={0.9} />
      <G transform="translate(13 13) scale(0.6)">
        <Cloud />
      </G>
    </>
  ),
  '03': (
    <>
      <Sun x={21} y={11} size={0.72} />
      <Cloud y={1} />
    </>
  ),
  '04': <Cloud />,
  '09': (
    <>
      <Cloud color={DARK} y={-3} />
      <Rain />
    </>
  ),
  '10': (
    <>
      <Sun x={21} y={9} size={0.62} />
      <Cloud y={-3} />
      <Rain />
    </>
  ),
  '11': (
    <>
      <Cloud color={DARK} y={-4} />
      <Path d="m17 18-5 7h4l-2 6 7-8h-4l2-5z" fill="#FFB300" />
      <Path d="m9 24-2 5M25 24l-2 5" stroke="#338BFF" strokeWidth={2.2} strokeLinecap="round" />
    </>
  ),
  '13': (
    <Path
      d="M16 4v24M5.600 10l20.800 12M5.600 22l20.800-12M12.500 5.500 16 9l3.500-3.500M12.500 26.500 16 23l3.500 3.500"
      stroke="#66BAFF"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  ),
  '50': (
    <>
      <Cloud y={-5} />
      <Path d="M6 23h20M9 27.500h14" stroke={DARK} strokeWidth={2.4} strokeLinecap="round" />
    </>
  ),
};

const SIZE = moderateScale(28);

/** The last character of a code, "d" or "n" for day or night, is ignored. Unknown codes show the sun. */
export const WeatherPicture = ({ code = '' }: { code?: string }) => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 32 32" aria-hidden>
    {PICTURES[String(code).slice(0, 2)] ?? PICTURES['01']}
  </Svg>
);
