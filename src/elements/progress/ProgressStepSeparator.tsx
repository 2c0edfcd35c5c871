import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { colors } from '../theme';

type Props = { width?: number; style?: StyleProp<ViewStyle> };

/** The dashed line between two steps. */
export const ProgressStepSeparator = ({ width = 80, style }: Props) => (
  <View style={style}>
    <Svg width={width} height={1} viewBox={`0 0 ${width} 1`} fill="none" aria-hidden>
      <Line x1={0} y1={0.5} x2={width} y2={0.5} stroke={colors.borderDefault} strokeWidth={1} strokeDasharray={2} />
    </Svg>
  </View>
);
