import { useState } from 'react';
import { BarChart } from '@/elements/charts/BarChart';
import { LineChart } from '@/elements/charts/LineChart';
import { Ring } from '@/elements/charts/Ring';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

const named = (values: (number | null)[]) => values.map((value, index) => ({ label: `Dec ${index + 8}`, value }));

const TWO_WEEKS = named([1830, 2140, 0, 1960, 2390, 1720, null, null, 2010, null, 1880, 2260, 1540, 640]);
const WEEK = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((label, index) => ({
  label,
  value: [1200, 2000, 2600, 0, null, 1, 1750][index] ?? null,
}));

const thousands = (value: number) => (value < 1000 ? String(Math.round(value)) : `${(value / 1000).toFixed(1)}k`);

export const ChartsSection = () => {
  const [pressed, setPressed] = useState<number>();
  const point = TWO_WEEKS[pressed ?? -1];
  return (
    <>
      <Sample name={`LineChart: ${point ? `${point.label}, ${point.value}` : 'press a point'}`}>
        <LineChart name="Calories" points={TWO_WEEKS} target={2000} onPressPoint={setPressed} />
      </Sample>
      <Sample name="BarChart">
        <BarChart name="Water, ml" points={WEEK} target={2000} ticks={[0, 1495, 2990]} formatTick={thousands} />
      </Sample>
      <Sample name="Ring" row>
        <Ring name="Water today" value={1300} whole={2000}>
          <Text text="65%" size="xxl" weight="semibold" />
        </Ring>
        <Ring
          name="Skin"
          value={84}
          size={72}
          width={10}
          color={colors.riskLevelLow}
          trackColor={colors.fillQuinary}
          trackWidth={4}
        />
        <Ring name="Nothing yet" value={0} whole={0} size={72} width={8} />
      </Sample>
      <Sample name="one value, the same values, none">
        <LineChart name="One" points={named([40])} height={80} />
        <LineChart name="The same" points={named([7, 7, 7, 7, 7])} height={80} />
        <BarChart name="Zero" points={named([0, 0, 0])} height={80} />
        <LineChart name="None" points={[]} height={80} />
      </Sample>
    </>
  );
};
