import { Alert } from 'react-native';
import { getAppState, onAppStateChange } from '../appState/appState';
import { pausePresses } from '../gestures/pressPause';
import type { AlertButton, AlertContent } from './AlertContent';
import { closingButton } from './closingButton';
import { createQueue } from './createQueue';

/** A tap this soon after an alert opens was meant for something below it: nobody has read the alert yet. */
const EARLY_TAP_MS = 500;

/**
 * System alerts can't ignore a tap, so the alert is shown again after an early one. While another app or a system dialog is in
 * front, an alert would be lost, and the queue would wait for its answer for ever: it is shown when the app is back.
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
  // The user can't dismiss the alert without an answer, but it closes with the app's activity.
  Alert.alert(title, message, answers, { onDismiss: done });
};

/** A second system alert would take the place of the first. */
const show = createQueue(present);

export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [closingButton()]) =>
  show({ title, message, buttons });
