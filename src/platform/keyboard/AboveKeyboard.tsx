import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native-keyboard-controller';

/** Ends where the keyboard begins: the system draws it over the app. For a window of its own, such as a dialog's. */
export const AboveKeyboard = (props: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);
