import { Defs, LinearGradient, Stop } from 'react-native-svg';

const WAYS = { down: { x2: '0', y2: '1' }, right: { x2: '1', y2: '0' }, corner: { x2: '1', y2: '1' } };

type Props = { id: string; from: string; to: string; way?: keyof typeof WAYS };

/** Defines a gradient inside an `Svg`, for shapes with the fill `url(#id)`. */
export const SvgGradient = ({ id, from, to, way = 'down' }: Props) => (
  <Defs>
    <LinearGradient id={id} x1="0" y1="0" {...WAYS[way]}>
      <Stop offset="0" stopColor={from} />
      <Stop offset="1" stopColor={to} />
    </LinearGradient>
  </Defs>
);
