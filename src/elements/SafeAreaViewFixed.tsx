import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Edge = 'top' | 'bottom' | 'left' | 'right';

type Props = ViewProps & {
  /** The edges to keep clear of bars and cut-outs; all four when absent. */
  edges?: readonly Edge[];
};

export const SafeAreaViewFixed = ({ edges, style, ...rest }: Props) => {
  const insets = useSafeAreaInsets();
  const room = (edge: Edge) => (!edges || edges.includes(edge) ? insets[edge] : undefined);
  const padding = {
    paddingTop: room('top'),
    paddingBottom: room('bottom'),
    paddingLeft: room('left'),
    paddingRight: room('right'),
  };
  return <View {...rest} style={[padding, style]} />;
};
