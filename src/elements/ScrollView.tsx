import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: All that scrolls is made of this one.
import { type ScrollViewProps, ScrollView as SystemScrollView } from 'react-native';

export type ScrollView = SystemScrollView;

/**
 * What is pressed while the keyboard is up answers at once. The system's own takes the first press to close the keyboard,
 * also in the windows that were opened from inside of it.
 */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<SystemScrollView> }) => (
  <SystemScrollView keyboardShouldPersistTaps="handled" {...props} />
);
