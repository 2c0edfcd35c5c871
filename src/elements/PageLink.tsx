import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { preloadRoute } from '@/base/routes/preloadRoute';
import type { RouteName } from '@/base/routes/RootRoutes';
import { dimWhenPressed } from './dimWhenPressed';

type Props = Omit<PressableProps, 'role' | 'style' | 'onPressIn'> & {
  /** The page to open: its code starts to load when the finger comes down. Leave it out if that code is loaded already. */
  to?: RouteName;
  style?: StyleProp<ViewStyle>;
};

/** Something that opens a page when pressed. It dims at once, as the page may take a moment. */
export const PageLink = ({ to, style, ...rest }: Props) => (
  <Pressable {...rest} role="link" style={dimWhenPressed(style)} onPressIn={() => to && preloadRoute(to)} />
);
