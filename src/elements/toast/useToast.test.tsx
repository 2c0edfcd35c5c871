import { renderToString } from 'react-dom/server';
import { type Toasts, useToast } from './useToast';

let toasts: Toasts | undefined;

const Screen = () => {
  toasts = useToast();
  return null;
};

test('does nothing without a ToastProvider', () => {
  renderToString(<Screen />);
  expect(toasts?.show('Saved', { type: 'success' })).toBe('');
  toasts?.hide('');
  toasts?.hideAll();
});
