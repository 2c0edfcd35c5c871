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
  /** `react-native-svg` doesn't know `aria-label` on the phone. */
  accessibilityLabel?: string;
};

/** An icon in one colour, drawn in a view box of 24 by 24. */
export type Drawing = ComponentType<DrawingProps>;

/** An icon of the library, loaded when it is first drawn. `margin` crops the view box, so that a small sign fills it. */
export const outline = (load: () => { default: ComponentType<DrawingProps & { viewBox: string }> }, margin = 0) => {
  const side = 24 - 2 * margin;
  const viewBox = `${margin} ${margin} ${side} ${side}`;
  return (props: DrawingProps) => createElement(load().default, { ...props, viewBox });
};

/** An icon from one solid path. Where its parts overlap, they are cut out. */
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
