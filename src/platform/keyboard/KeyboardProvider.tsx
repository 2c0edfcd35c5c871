import type { ReactNode } from 'react';
import { KeyboardProvider as KeyboardWatcher } from 'react-native-keyboard-controller';
import { AboveKeyboard } from './AboveKeyboard';

/** Keeps the app's pages above the keyboard, including the focused field and the buttons at the bottom. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => (
  <KeyboardWatcher>
    <AboveKeyboard style={{ flex: 1 }}>{children}</AboveKeyboard>
  </KeyboardWatcher>
);
