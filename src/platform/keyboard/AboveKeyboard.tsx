import { createContext, use } from 'react';
import { View, type ViewProps } from 'react-native';
import { KeyboardAvoidingView, useKeyboardState } from 'react-native-keyboard-controller';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** The insets of the phone's own bars, even while the keyboard covers them. */
const Bars = createContext<EdgeInsets | undefined>(undefined);

/**
 * Ends where the keyboard begins, which the system draws over the app and its navigation bar. While the keyboard is open, the
 * content has no bottom inset. This view takes over the same height as padding at the same moment, so that nothing jumps.
 */
export const AboveKeyboard = ({ style, ...rest }: ViewProps) => {
  const around = useSafeAreaInsets();
  const bars = use(Bars) ?? around;
  const isUp = useKeyboardState(({ isVisible }) => isVisible);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={-bars.bottom}
      pointerEvents="box-none"
      style={{ flex: 1 }}
    >
      <Bars value={bars}>
        <SafeAreaInsetsContext value={isUp ? { ...bars, bottom: 0 } : bars}>
          <View {...rest} style={[style, isUp && { paddingBottom: bars.bottom }]} />
        </SafeAreaInsetsContext>
      </Bars>
    </KeyboardAvoidingView>
  );
};
