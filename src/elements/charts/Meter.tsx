import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '../LinearGradient';
import { LightTheme } from '../theme';
import { shareOf } from './shareOf';

const { fillBrand, fillGrayLight } = LightTheme.colors;

type Props = {
  /** What is being filled. */
  name: string;
  value: number;
  /** The value of a full bar. */
  whole?: number;
  height?: number;
  /** One colour, or two that run into one another. */
  color?: string | readonly [string, string];
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A bar that fills from the left: a score, or how far something has come. */
export const Meter = ({
  name,
  value,
  whole = 100,
  height = 8,
  color = fillBrand,
  trackColor = fillGrayLight,
  style,
}: Props) => {
  const share = shareOf(value, whole);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={[styles.track, { height, borderRadius: height / 2, backgroundColor: trackColor }, style]}
    >
      <LinearGradient
        colors={typeof color === 'string' ? [color, color] : color}
        useAngle
        angle={90}
        style={{ width: `${share * 100}%`, height, borderRadius: height / 2 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ track: { width: '100%', overflow: 'hidden' } });
