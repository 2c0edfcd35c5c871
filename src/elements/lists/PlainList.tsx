import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: This is the one place that wraps it.
import { FlatList, type FlatListProps } from 'react-native';

export type PlainList<T> = FlatList<T>;

/** A `FlatList` whose rows react to the first tap while the keyboard is open. */
export const PlainList = <T,>(props: FlatListProps<T> & { ref?: Ref<FlatList<T>> }) => (
  <FlatList keyboardShouldPersistTaps="handled" {...props} />
);
