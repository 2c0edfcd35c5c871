import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

/** Rice with vegetables and an egg, from above. */
export const PlateDrawing = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 120 120" aria-hidden>
    <Ellipse cx={60} cy={65} rx={54} ry={52} fill="#16191A" opacity={0.08} />
    <Circle cx={60} cy={60} r={54} fill="#ffffff" stroke="#D8E2E6" strokeWidth={2} />
    <Circle cx={60} cy={60} r={41} fill="#F5F8FA" />
    <Path d="M28 62c-2-18 12-32 28-32 10 0 13 9 11 18-2 10-6 22-18 27-9 3-20-2-21-13Z" fill="#FFFDF5" />
    <Path
      d="M36 54l5-3M45 43l5 2M52 54l5-3M41 66l5 1M55 38l4 3M34 62l4 3"
      stroke="#E9E2C8"
      strokeWidth={2.4}
      strokeLinecap="round"
    />
    <Path d="M70 34c12 0 22 10 22 22-8 3-18 2-24-3-4-5-3-14 2-19Z" fill="#5CC26B" />
    <Path d="M72 38c6 4 11 9 16 15" stroke="#2F9A45" strokeWidth={2} strokeLinecap="round" fill="none" />
    <G>
      <Path d="M56 78c0-9 9-15 19-14s18 6 17 14-9 16-19 15-17-6-17-15Z" fill="#ffffff" stroke="#EBF2F5" />
      <Circle cx={75} cy={78} r={7.5} fill="#FFB62E" />
      <Circle cx={72.5} cy={75.5} r={2} fill="#FFE08A" />
    </G>
    <Circle cx={43} cy={84} r={6} fill="#FF7A59" />
    <Circle cx={52} cy={92} r={4.5} fill="#E8463A" />
  </Svg>
);
