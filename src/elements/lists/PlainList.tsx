import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: All lists are made of this one.
import { FlatList, type FlatListProps } from 'react-native';

export type PlainList<T> = FlatList<T>;

/** The system's list, whose rows answer at once while the keyboard is up. */
export const PlainList = <T,>(props: FlatListProps<T> & { ref?: Ref<FlatList<T>> }) => (
  <FlatList keyboardShouldPersistTaps="handled" {...props} />
);
