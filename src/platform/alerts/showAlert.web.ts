/*
 * Shows alerts in the browser, one at a time, as system dialogs built from DOM elements. A press
 * on a button closes the dialog, runs the action and then calls `done`, which brings the next
 * alert.
 */
import { createDomElement } from '../browser/createDomElement';
import { openSystemDialog } from '../browser/openSystemDialog';
import type { AlertButton, AlertContent } from './AlertContent';
import { closingButton } from './closingButton';
import { createQueue } from './createQueue';

const show = createQueue<AlertContent>(({ title, message, buttons }, done) => {
  const row = buttons.map(({ text, style = 'default', onPress }) => {
    const button = createDomElement('button', { type: 'button', className: style }, text);
    button.addEventListener('click', () => {
      // `close` gets its value further down, but before anybody can click.
      close();
      onPress?.();
      done();
    });
    return button;
  });
  // `onBack` does nothing, so Escape or a press beside the alert leaves it open: it wants an
  // answer from its buttons.
  const close = openSystemDialog(
    { className: 'alert', label: title, description: message, role: 'alertdialog', onBack: () => {} },
    createDomElement('h2', {}, title),
    ...(message ? [createDomElement('p', {}, message)] : []),
    createDomElement('div', { className: 'alert-buttons' }, ...row),
  );
});

export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [closingButton()]) =>
  show({ title, message, buttons });
