import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/elements/theme';
import { captureView } from '@/platform/capture/captureView';
import { reportError } from '@/platform/errorReports/reportError';

export type ScreenshotViewRef = {
  /** The address of a picture of the content; nothing when none could be taken. */
  capture: () => Promise<string | undefined>;
};

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; ref?: Ref<ScreenshotViewRef> };

/** What is in it can be taken as a picture. */
export const ScreenshotView = ({ children, style, ref }: Props) => {
  const view = useRef<View>(null);

  const capture = async () => (view.current ? captureView(view.current).catch(reportError) : undefined);
  useImperativeHandle(ref, () => ({ capture }));

  return (
    <View ref={view} collapsable={false} style={[styles.view, style]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  // A picture has no ground of its own: the one that screens stand on.
  view: { flex: 1, backgroundColor: colors.background },
});
