import { type ComponentType, createElement } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type DrawingProps = {
  size?: number;
  color?: string;
  fill?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  role?: 'img';
  'aria-label'?: string;
  /** The phone's drawing library knows the label under this name only. */
  accessibilityLabel?: string;
};

/** Draws itself on a field of 24 by 24, in one colour. */
export type Drawing = ComponentType<DrawingProps>;

/**
 * One of the library's, each of which is a file of its own: it is loaded when it is first drawn. A small sign is to fill its
 * box: the given margin is cut off around it.
 */
export const outline = (load: () => { default: ComponentType<DrawingProps & { viewBox: string }> }, margin = 0) => {
  const side = 24 - 2 * margin;
  const viewBox = `${margin} ${margin} ${side} ${side}`;
  return (props: DrawingProps) => createElement(load().default, { ...props, viewBox });
};

/** A solid shape; where its parts overlap it is cut out. */
export const solid =
  (d: string): Drawing =>
  ({ size = 24, color = 'currentColor', style, ...rest }) => (
    <Svg aria-hidden={!rest['aria-label']} {...rest} style={[style]} width={size} height={size} viewBox="0 0 24 24">
      <Path d={d} fill={color} fillRule="evenodd" />
    </Svg>
  );

/** The same outline, filled. */
export const filled =
  (Outline: Drawing): Drawing =>
  (props) => <Outline {...props} fill={props.color ?? 'currentColor'} />;
