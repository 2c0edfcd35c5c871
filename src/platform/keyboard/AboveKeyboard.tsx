import { createContext, use } from 'react';
import { View, type ViewProps } from 'react-native';
import { KeyboardAvoidingView, useKeyboardState } from 'react-native-keyboard-controller';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Of the phone's own bars, whatever lies over them. */
const Bars = createContext<EdgeInsets | undefined>(undefined);

/**
 * Ends where the keyboard begins: the system draws it over the app, and over the bar at the phone's bottom. What is in here
 * keeps clear of that bar only while the keyboard is down. The bar's room changes hands in one step: nothing jumps.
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
