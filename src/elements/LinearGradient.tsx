import {
  LinearGradient as SystemGradient,
  type LinearGradientProps as SystemGradientProps,
} from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

type LinearGradientProps = SystemGradientProps & {
  /** Direction in degrees, as in CSS: 90 is to the right, 180 down. Replaces `start` and `end`. */
  angle?: number;
};

/** Start and end of the gradient, through the middle of a square with side 1. */
const lineAt = (angle: number) => {
  const radians = (angle * Math.PI) / 180;
  const across = Math.sin(radians) / 2;
  const down = -Math.cos(radians) / 2;
  return { start: { x: 0.5 - across, y: 0.5 - down }, end: { x: 0.5 + across, y: 0.5 + down } };
};

const DOWN = lineAt(180);

export const LinearGradient = ({ angle, style, ...rest }: LinearGradientProps) => (
  <SystemGradient {...DOWN} {...rest} {...(angle !== undefined && lineAt(angle))} style={[style, styles.clip]} />
);

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
