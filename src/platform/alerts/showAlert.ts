import { Alert } from 'react-native';
import type { AlertButton, AlertContent } from './AlertContent';
import { createQueue } from './createQueue';

export type { AlertButton } from './AlertContent';

/** A second system alert would take the place of the first. */
const show = createQueue<AlertContent>(({ title, message, buttons, cancelable }, done) => {
  const closing = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress: () => {
      onPress?.();
      done();
    },
  }));
  Alert.alert(title, message, closing, { cancelable, onDismiss: done });
});

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false }: { cancelable?: boolean } = {},
) => show({ title, message, buttons, cancelable });
