import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/elements/theme';
import { captureView } from '@/platform/capture/captureView';
import { reportError } from '@/platform/errorReports/reportError';

export type ScreenshotViewRef = {
  /** Takes a picture of the content, and returns its URI. `undefined` if that fails. */
  capture: () => Promise<string | undefined>;
};

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; ref?: Ref<ScreenshotViewRef> };

/** Its content can be captured as a picture. */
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
  // Without it the picture would have no background.
  view: { flex: 1, backgroundColor: colors.background },
});
