import type { StyleProp, ViewStyle } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { HeaderNavigation } from '@/elements/HeaderNavigation';

/** A header with only the back button: a campaign's title is part of its page. */
export const BackHeader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <HeaderNavigation onPressBack={goBack} backVariant="circled" style={style} />
);
