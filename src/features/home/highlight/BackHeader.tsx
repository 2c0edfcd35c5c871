import type { StyleProp, ViewStyle } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { HeaderNavigation } from '@/elements/HeaderNavigation';

/** Only the way back: the campaign names itself. */
export const BackHeader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <HeaderNavigation onPressBack={goBack} backVariant="circled" style={style} />
);
