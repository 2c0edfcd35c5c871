/*
 * Draws a face as vector shapes in a box of 40 by 40, scaled to the requested size. The band's id
 * picks the features and its gradient fills the head.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { Band } from './scale/bands';

/**
 * The record's type demands an entry for every band, so a new band can't be added without a face.
 */
const FEATURES: Record<Band['id'], { mouth: string; hasMask?: boolean; hasCrossedEyes?: boolean }> = {
  good: { mouth: 'M13 23c2 4.500 12 4.500 14 0' },
  moderate: { mouth: 'M14 25c2.500 1.800 9.500 1.800 12 0' },
  sensitive: { mouth: 'M14 26h12' },
  unhealthy: { mouth: 'M14 28c2-4 10-4 12 0' },
  very_unhealthy: { mouth: 'M16 24.500h8M16 28h8', hasMask: true },
  hazardous: { mouth: 'M16 24.500h8M16 28h8', hasMask: true, hasCrossedEyes: true },
};

/** A face for each band of the scale, from a smile to a face mask. */
export const BandFace = ({ band, size }: { band: Band; size: number }) => {
  const { mouth, hasMask, hasCrossedEyes } = FEATURES[band.id];
  // White lines would be faint on this band's yellow, so it gets a dark ink.
  const ink = band.id === 'moderate' ? '#5D4300' : '#fff';
  // The mouth is drawn after the mask so that it stays visible. On the white mask it takes the
  // band's colour and a thinner line, which override these defaults because they follow the
  // spread.
  const line = { stroke: ink, strokeWidth: 2.4, strokeLinecap: 'round' as const, fill: 'none' };
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" aria-hidden>
      <Circle cx={20} cy={20} r={18} fill={band.gradient[1]} stroke="#fff" strokeWidth={2} />
      {hasCrossedEyes ? (
        <Path d="m11.500 12.500 4 4m0-4-4 4m13-4 4 4m0-4-4 4" {...line} />
      ) : (
        <>
          <Circle cx={14} cy={15.5} r={2} fill={ink} />
          <Circle cx={26} cy={15.5} r={2} fill={ink} />
        </>
      )}
      {hasMask && <Path d="M12 21.500c5-2 11-2 16 0v6c0 4-4 6-8 6s-8-2-8-6z" fill="#fff" />}
      <Path d={mouth} {...line} stroke={hasMask ? band.gradient[1] : ink} strokeWidth={hasMask ? 1.6 : 2.4} />
    </Svg>
  );
};
