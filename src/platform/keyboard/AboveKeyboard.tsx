import { createContext, use } from 'react';
import { View, type ViewProps } from 'react-native';
import { KeyboardAvoidingView, useKeyboardState } from 'react-native-keyboard-controller';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Of the phone's own bars, whatever lies over them. */
const Bars = createContext<EdgeInsets | undefined>(undefined);

/**
 * Ends where the keyboard begins: the system draws it over the app. For a window of its own, such as a dialog's, too. The
 * keyboard hides the bar at the phone's bottom, so that what stands here needn't keep clear of it: all that is above the
 * keyboard gets the room in the same moment.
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
