import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { preloadRoute } from '@/base/routes/preloadRoute';
import type { RouteName } from '@/base/routes/RootRoutes';
import { dimWhenPressed } from './dimWhenPressed';

type Props = Omit<PressableProps, 'role' | 'style' | 'onPressIn'> & {
  /** Its code is on the way when the finger lifts. Without it the press leads to what is here already. */
  to?: RouteName;
  style?: StyleProp<ViewStyle>;
};

/** What leads to a page. It answers the finger at once, as the page may take a moment. */
export const PageLink = ({ to, style, ...rest }: Props) => (
  <Pressable {...rest} role="link" style={dimWhenPressed(style)} onPressIn={() => to && preloadRoute(to)} />
);
