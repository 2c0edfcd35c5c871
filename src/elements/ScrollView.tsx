import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: This is the one place that wraps it.
import { type ScrollViewProps, ScrollView as SystemScrollView } from 'react-native';

export type ScrollView = SystemScrollView;

/**
 * Its buttons react to the first tap while the keyboard is open. In React Native's own scroll view that tap only closes the
 * keyboard, also in windows that were opened from inside it.
 */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<SystemScrollView> }) => (
  <SystemScrollView keyboardShouldPersistTaps="handled" {...props} />
);
