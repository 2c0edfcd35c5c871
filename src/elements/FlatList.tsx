import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { FlatListProps } from 'react-native';
import { PlainList } from './lists/PlainList';

type Props<T> = ({ useFlatList: true } & FlatListProps<T>) | ({ useFlatList?: false } & FlashListProps<T>);

/** A list that uses its rows again as they scroll out of view; `useFlatList` is the plain one, for few or unlike rows. */
export const FlatList = <T,>(props: Props<T>) =>
  props.useFlatList ? <PlainList {...props} /> : <FlashList keyboardShouldPersistTaps="handled" {...props} />;
