import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '../theme';
import { shareOf } from './shareOf';

type Props = {
  /** Names the value, for screen readers. */
  name: string;
  value: number;
  /** The value of a full ring. */
  whole?: number;
  size?: number;
  width?: number;
  color?: string;
  trackColor?: string;
  trackWidth?: number;
  /** Stands in the middle. */
  children?: ReactNode;
};

/** Fills clockwise from the top. */
export const Ring = ({
  name,
  value,
  whole = 100,
  size = 120,
  width = 12,
  color = colors.fillBrand,
  trackColor = colors.fillGrayLight,
  trackWidth = width,
  children,
}: Props) => {
  const share = shareOf(value, whole);
  const radius = (size - Math.max(width, trackWidth)) / 2;
  const round = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none' };
  return (
    <View
      accessible
      role="progressbar"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={[styles.ring, { width: size, height: size }]}
    >
      <Svg aria-hidden width={size} height={size} style={[StyleSheet.absoluteFill]}>
        <Circle {...circle} stroke={trackColor} strokeWidth={trackWidth} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={color}
            strokeWidth={width}
            strokeLinecap="round"
            strokeDasharray={[share * round, round]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
