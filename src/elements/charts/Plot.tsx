import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { colors } from '../theme';
import { type ChartPoint, isLabelled, ticksFor } from './plotRules';

export type ChartProps = {
  /** Names the values. Screen readers say it first. */
  name: string;
  points: ChartPoint[];
  /** A line across the whole chart. */
  target?: number | null;
  /** Values of the horizontal lines, from 0 to the chart's top. By default round numbers that include the highest value. */
  ticks?: number[];
  /** By default, numbers as the app's language writes them. */
  format?: (value: number) => string;
  /** A shorter format for the axis. */
  formatTick?: (value: number) => string;
  height?: number;
  /** Makes every point a button. */
  onPressPoint?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

export type PlotArea = {
  width: number;
  height: number;
  /** The width of one point's column. */
  column: number;
  /** The middle of a point's column. */
  x: (index: number) => number;
  y: (value: number) => number;
};

type Props = ChartProps & { children: (place: PlotArea) => ReactNode };

const AXIS_WIDTH = moderateScale(40);
const LABEL_HEIGHT = moderateScale(16);

/** The parts that line and bar charts share: the axes, the target line, the labels, and columns that can be pressed. */
export const Plot = ({
  name,
  points,
  target,
  ticks: ownTicks,
  format: formatOwn,
  formatTick,
  height = moderateScale(180),
  onPressPoint,
  style,
  children,
}: Props) => {
  const { i18n, lang } = useI18n();
  const ticks = ownTicks ?? ticksFor([target, ...points.map(({ value }) => value)]);
  const numbers = new Intl.NumberFormat(lang);
  const format = formatOwn ?? numbers.format;
  const formatLine = formatTick ?? format;
  const [width, setWidth] = useState(0);

  const top = Math.max(...ticks) || 1;
  const column = width / Math.max(points.length, 1);
  const place: PlotArea = {
    width,
    height,
    column,
    x: (index) => (index + 0.5) * column,
    y: (value) => height * (1 - Math.min(Math.max(value / top, 0), 1)),
  };

  const nameOf = ({ label, value }: ChartPoint) =>
    `${label} ${value === null ? i18n.t('charts.nothing_known') : format(value)}`;
  const goal = target ? [i18n.t('charts.target', { value: format(target) })] : [];
  const summary = `${name}: ${[...points.map(nameOf), ...goal].join(', ')}`;

  // Labels are centred below their points, but the first and last of a long row stay inside the chart.
  const labelled = points.flatMap((_, index) => (isLabelled(index, points.length) ? [index] : []));
  const room = labelled.length < points.length ? width / labelled.length : column;
  const labelPlace = (index: number) => ({
    width: room,
    left: Math.min(Math.max(place.x(index) - room / 2, 0), width - room),
  });
  const alignOf = (index: number) => {
    if (room === column || (index > 0 && index < points.length - 1)) return 'center';
    return index === 0 ? 'left' : 'right';
  };

  return (
    <View
      {...(onPressPoint ? { role: 'group' } : { role: 'img', accessible: true })}
      aria-label={onPressPoint ? [name, ...goal].join(', ') : summary}
      style={[styles.chart, style]}
    >
      <View aria-hidden style={{ width: AXIS_WIDTH, height }}>
        {ticks.map((tick) => (
          <Text
            key={tick}
            text={formatLine(tick)}
            size="xxss"
            variant="secondary"
            numberOfLines={1}
            textAlign="right"
            style={[styles.tick, { top: place.y(tick) - LABEL_HEIGHT / 2 }]}
          />
        ))}
      </View>
      <View style={styles.plot} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={{ height }}>
          {width > 0 && (
            <Svg aria-hidden width={width} height={height} style={[styles.drawing]}>
              {ticks.map((tick) => (
                <Line
                  key={tick}
                  x1={0}
                  x2={width}
                  y1={place.y(tick)}
                  y2={place.y(tick)}
                  stroke={colors.borderDefault}
                />
              ))}
              {children(place)}
              {target ? (
                <Line
                  x1={0}
                  x2={width}
                  y1={place.y(target)}
                  y2={place.y(target)}
                  stroke={colors.fillError}
                  strokeWidth={2}
                  pointerEvents="none"
                />
              ) : null}
            </Svg>
          )}
          {onPressPoint && (
            <View style={styles.columns}>
              {points.map((point, index) => (
                <Pressable
                  key={index}
                  role="button"
                  aria-label={nameOf(point)}
                  style={({ pressed }) => [styles.column, pressed && styles.pressed]}
                  onPress={() => onPressPoint(index)}
                />
              ))}
            </View>
          )}
        </View>
        <View aria-hidden style={styles.labels}>
          {labelled.map((index) => (
            <Text
              key={index}
              text={points[index]?.label}
              size="xxss"
              variant="secondary"
              numberOfLines={1}
              textAlign={alignOf(index)}
              style={[styles.label, labelPlace(index)]}
            />
          ))}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', width: '100%', paddingTop: LABEL_HEIGHT / 2 },
  tick: { position: 'absolute', left: 0, right: 8, lineHeight: LABEL_HEIGHT },
  plot: { flex: 1 },
  // Points and lines at the edges are half outside.
  drawing: { position: 'absolute', overflow: 'visible' },
  columns: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, flexDirection: 'row' },
  column: { flex: 1, borderRadius: 6 },
  pressed: { backgroundColor: colors.glassBrandLight },
  labels: { height: LABEL_HEIGHT, marginTop: 8 },
  label: { position: 'absolute', lineHeight: LABEL_HEIGHT },
});
