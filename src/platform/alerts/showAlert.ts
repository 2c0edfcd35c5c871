import { Alert } from 'react-native';
import { getAppState, onAppStateChange } from '../appState/appState';
import { pausePresses } from '../gestures/pressPause';
import type { AlertButton, AlertContent } from './AlertContent';
import { closingButton } from './closingButton';
import { createQueue } from './createQueue';

/** Nobody has read an alert so soon: the tap was meant for what lay below it. */
const EARLY_TAP_MS = 500;

/**
 * The system's window can't be made deaf for a moment, but it can be shown again. While another app or a question of the
 * system is in front it would be lost, and the next ones would wait for its answer for ever.
 */
const present = (content: AlertContent, done: () => void) => {
  if (getAppState() !== 'active') {
    const stop = onAppStateChange(() => {
      stop();
      present(content, done);
    });
    return;
  }
  const { title, message, buttons } = content;
  const start = performance.now();
  const answers = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress: () => {
      if (performance.now() - start < EARLY_TAP_MS) return present(content, done);
      pausePresses();
      onPress?.();
      done();
    },
  }));
  // Nobody can leave it unanswered, but it goes when the app's window does.
  Alert.alert(title, message, answers, { onDismiss: done });
};

/** A second system alert would take the place of the first. */
const show = createQueue(present);

export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [closingButton()]) =>
  show({ title, message, buttons });
