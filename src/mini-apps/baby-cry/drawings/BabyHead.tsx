import { Circle, Ellipse, G, Path } from 'react-native-svg';
import type { CryType } from '../results/cryTypes';

const LINE = {
  stroke: '#6B4430',
  strokeWidth: 3,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;

const CLOSED_EYES = 'M41 60q6 5 12 0M67 60q6 5 12 0';
const SQUEEZED_EYES = 'M42 55l9 5-9 5M78 55l-9 5 9 5';
const WORRIED_BROWS = 'M41 50q6-5 11-3M79 50q-6-5-11-3';

const Tear = ({ x }: { x: number }) => <Path d={`M${x} 66c4 6 4 10 0 10.5s-4-4.5 0-10.5z`} fill="#62B7F5" />;

const OpenMouth = ({ width, height }: { width: number; height: number }) => (
  <>
    <Ellipse cx={60} cy={79} rx={width} ry={height} fill="#C94F55" />
    <Ellipse cx={60} cy={79 + height * 0.5} rx={width * 0.6} ry={height * 0.35} fill="#FF9E9A" />
  </>
);

/** Each reason for crying has its own face and symbol. */
const FACES = {
  hungry: (
    <>
      <Path d={CLOSED_EYES} {...LINE} />
      <OpenMouth width={10} height={9} />
      <Tear x={40} />
      <G rotation={20} origin="98, 86">
        <Path d="M92 70h12v4h-12zM95 63q3-5 6 0v7h-6z" fill="#FFD48A" />
        <Path d="M90 75h16v27a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4z" fill="#fff" stroke="#D5E3EE" strokeWidth={1.5} />
        <Path d="M91 86h14v15a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4z" fill="#FFF3D6" />
      </G>
    </>
  ),
  tired: (
    <>
      <Path d={CLOSED_EYES} {...LINE} />
      <OpenMouth width={7} height={9} />
      <Path d="M96 14a14 14 0 1 0 12 20 11 11 0 0 1-12-20z" fill="#FFE08A" />
      <Path d="M16 22h10l-10 12h10M30 12h7l-7 8h7" stroke="#fff" strokeWidth={3} strokeLinejoin="round" fill="none" />
    </>
  ),
  belly_pain: (
    <>
      <Path d={SQUEEZED_EYES} {...LINE} />
      <Path d={WORRIED_BROWS} {...LINE} />
      <OpenMouth width={13} height={8} />
      <Tear x={38} />
      <Tear x={82} />
      <Path d="M100 70l-9 14h8l-5 13 14-17h-8l7-10z" fill="#FFE08A" stroke="#fff" strokeWidth={1.5} />
    </>
  ),
  burping: (
    <>
      <Path d="M42 60h9M69 60h9" {...LINE} />
      <Circle cx={38} cy={74} r={8} fill="#FFA79B" opacity={0.7} />
      <Circle cx={82} cy={74} r={8} fill="#FFA79B" opacity={0.7} />
      <Circle cx={60} cy={79} r={4.5} fill="#C94F55" />
      <Circle cx={86} cy={96} r={7} fill="#fff" opacity={0.9} />
      <Circle cx={101} cy={84} r={5} fill="#fff" opacity={0.8} />
      <Circle cx={106} cy={69} r={3.5} fill="#fff" opacity={0.7} />
    </>
  ),
  discomfort: (
    <>
      <Circle cx={47} cy={61} r={3} fill="#6B4430" />
      <Circle cx={73} cy={61} r={3} fill="#6B4430" />
      <Path d={WORRIED_BROWS} {...LINE} />
      <Path d="M51 81q4-6 9-2t9-2" {...LINE} />
      <Path d="M88 36c5 7 5 12 0 12.5s-5-5.5 0-12.5z" fill="#62B7F5" />
      <Path d="M100 52a4 4 0 0 1 8 0v24a8 8 0 1 1-8 0z" fill="#fff" />
      <Path d="M104 60v22" stroke="#E8463A" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={104} cy={83} r={4.5} fill="#E8463A" />
    </>
  ),
} satisfies Record<CryType, unknown>;

/** For an `Svg` with a `viewBox` of 120 by 120. */
export const BabyHead = ({ face }: { face: CryType }) => (
  <>
    <Circle cx={25} cy={66} r={8} fill="#F7BE94" />
    <Circle cx={95} cy={66} r={8} fill="#F7BE94" />
    <Circle cx={60} cy={64} r={36} fill="#FFD9B8" />
    <Path d="M60 28c-7 1-10 7-6 11 4 3 9-1 7-5" stroke="#9A6240" strokeWidth={4} strokeLinecap="round" fill="none" />
    <Circle cx={37} cy={73} r={6} fill="#FFB9A3" opacity={0.6} />
    <Circle cx={83} cy={73} r={6} fill="#FFB9A3" opacity={0.6} />
    {FACES[face]}
  </>
);
