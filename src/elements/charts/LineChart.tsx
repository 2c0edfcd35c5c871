import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { colors } from '../theme';
import { type ChartProps, Plot, type PlotArea } from './Plot';
import { type ChartPoint, curveThrough, runsOf } from './plotRules';

const Curve = ({ points, place }: { points: ChartPoint[]; place: PlotArea }) => {
  const shade = useId();
  const runs = runsOf(
    points.map(({ value }, index) => (value === null ? undefined : { x: place.x(index), y: place.y(value) })),
  );
  return (
    <>
      <Defs>
        <LinearGradient id={shade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.fillBrand} stopOpacity={0.24} />
          <Stop offset="1" stopColor={colors.fillBrand} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {runs.map((run, index) => {
        const curve = curveThrough(run);
        const ground = `L${run.at(-1)?.x},${place.height}L${run[0]?.x},${place.height}Z`;
        return <Path key={`shade ${index}`} d={curve + ground} fill={`url(#${shade})`} />;
      })}
      {runs.map((run, index) => (
        <Path key={`line ${index}`} d={curveThrough(run)} fill="none" stroke={colors.fillBrand} strokeWidth={2} />
      ))}
      {runs.flat().map(({ x, y }) => (
        <Circle key={x} cx={x} cy={y} r={3.5} fill={colors.fillLight} stroke={colors.fillBrand} strokeWidth={2} />
      ))}
    </>
  );
};

/** A line chart. A point without a value leaves a gap. */
export const LineChart = (props: ChartProps) => (
  <Plot {...props}>{(place) => <Curve points={props.points} place={place} />}</Plot>
);
