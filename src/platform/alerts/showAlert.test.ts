/*
 * Checks that `showAlert` holds alerts back in the background and then shows them one by one, with
 * the system's alert and the app's state mocked.
 */
import { Alert } from 'react-native';
import { showAlert } from './showAlert';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockApp = { state: 'background', notify: () => {} };
jest.mock('../appState/appState', () => ({
  getAppState: () => mockApp.state,
  onAppStateChange: (listener: () => void) => {
    mockApp.notify = listener;
    return () => {};
  },
}));

test('delays an alert until the app is in front, and shows the next one after it', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  showAlert('The payment failed');
  showAlert('Log out?');
  expect(alert).not.toHaveBeenCalled();

  mockApp.state = 'active';
  mockApp.notify();
  const shown = () => alert.mock.calls.map(([title]) => title);
  expect(shown()).toEqual(['The payment failed']);

  // The fourth argument holds the options. `onDismiss` ends the first alert without a button, and
  // so without the check for early taps.
  alert.mock.calls[0]?.[3]?.onDismiss?.();
  expect(shown()).toEqual(['The payment failed', 'Log out?']);
});
