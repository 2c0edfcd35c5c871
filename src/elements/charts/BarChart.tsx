import { useId } from 'react';
import { Path } from 'react-native-svg';
import { SvgGradient } from '../pictures/SvgGradient';
import { moderateScale } from '../scaling';
import { colors } from '../theme';
import { type ChartProps, Plot, type PlotArea } from './Plot';

const WIDEST = moderateScale(36);
const LOWEST = moderateScale(4);
const CORNER = 6;

/** The path of a bar with round upper corners. */
const barAt = (middle: number, top: number, { column, height }: PlotArea) => {
  const half = Math.min(WIDEST, column * 0.7) / 2;
  const y = Math.min(top, height - LOWEST);
  const corner = Math.min(CORNER, half, height - y);
  const [left, right] = [middle - half, middle + half];
  return `M${left},${height}V${y + corner}Q${left},${y} ${left + corner},${y}H${right - corner}Q${right},${y} ${right},${y + corner}V${height}Z`;
};

const Bars = ({ points, target, place }: Pick<ChartProps, 'points' | 'target'> & { place: PlotArea }) => {
  const id = useId();
  const isReached = (value: number) => Boolean(target) && value >= (target ?? 0);
  return (
    <>
      <SvgGradient
        id={`${id}-below`}
        from={colors.gradientCategoryTagsPrimaryStart}
        to={colors.gradientCategoryTagsPrimaryEnd}
      />
      <SvgGradient
        id={`${id}-reached`}
        from={colors.gradientCategoryTagsSuccessStart}
        to={colors.gradientCategoryTagsSuccessEnd}
      />
      {points.map(
        ({ value }, index) =>
          value !== null &&
          value > 0 && (
            <Path
              key={index}
              d={barAt(place.x(index), place.y(value), place)}
              fill={`url(#${id}-${isReached(value) ? 'reached' : 'below'})`}
            />
          ),
      )}
    </>
  );
};

/** A bar chart. Bars that reach the target are green. */
export const BarChart = (props: ChartProps) => (
  <Plot {...props}>{(place) => <Bars points={props.points} target={props.target} place={place} />}</Plot>
);
