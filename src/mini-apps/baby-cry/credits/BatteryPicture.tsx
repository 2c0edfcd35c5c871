import Svg, { Circle, Path, Rect } from 'react-native-svg';

const LOOKS = {
  unknown: { color: '#A7B3C2', cells: 0 },
  low: { color: '#E8463A', cells: 1 },
  medium: { color: '#FF9812', cells: 2 },
  full: { color: '#21C65B', cells: 3 },
};

type Charge = keyof typeof LOOKS;

/** The battery's charge for a number of credits. */
export const chargeOf = (credits: number): Charge => {
  if (Number.isNaN(credits)) return 'unknown';
  return credits >= 5 ? 'full' : credits >= 3 ? 'medium' : 'low';
};

type Props = { charge: Charge; size: number; isShared?: boolean };

export const BatteryPicture = ({ charge, size, isShared }: Props) => {
  const { color, cells } = LOOKS[charge];
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Rect x={30} y={4} width={20} height={9} rx={3} fill={color} />
      <Rect x={18} y={11} width={44} height={64} rx={11} fill="#fff" stroke={color} strokeWidth={5} />
      {Array.from({ length: cells }, (_, index) => (
        <Rect key={index} x={26} y={54 - index * 17} width={28} height={13} rx={4} fill={color} />
      ))}
      {isShared && (
        <>
          <Circle cx={61} cy={59} r={17} fill="#338BFF" stroke="#fff" strokeWidth={4} />
          <Path d="M56 59l10-6M56 59l10 6" stroke="#fff" strokeWidth={2.5} />
          <Circle cx={55} cy={59} r={3.5} fill="#fff" />
          <Circle cx={67} cy={52} r={3.5} fill="#fff" />
          <Circle cx={67} cy={66} r={3.5} fill="#fff" />
        </>
      )}
    </Svg>
  );
};
