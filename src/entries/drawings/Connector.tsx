import Svg, { Circle } from 'react-native-svg';

/** Dots that lead from one picture to the next. */
export const Connector = () => (
  <Svg width={36} height={6} viewBox="0 0 36 6">
    {[3, 13, 23, 33].map((x, index) => (
      <Circle key={x} cx={x} cy={3} r={3} fill="#338BFF" opacity={0.4 + index * 0.2} />
    ))}
  </Svg>
);
