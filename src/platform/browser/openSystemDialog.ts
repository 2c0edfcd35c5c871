import { pausePresses } from '../gestures/pressPause';
import { createDomElement } from './createDomElement';
import { addSystemStyle } from './systemStyle';

type SystemDialog = {
  /** Selects its styles. */
  className: string;
  /** Name and description for screen readers. */
  label: string;
  description?: string;
  role?: 'dialog' | 'alertdialog';
  /** Called by Escape, the Back button and a press beside the dialog. */
  onBack: () => void;
};

type Opened = { dialog: HTMLDialogElement; onBack: () => void };

const opened: Opened[] = [];

/**
 * Escape closes the topmost dialog only. It does so on `keyup`, like the app's own modals: if it closed on `keydown`, the
 * `keyup` of the same press would close the modal below.
 */
const takeEscape = (event: KeyboardEvent) => {
  const top = opened.at(-1);
  if (event.key !== 'Escape' || !top) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  if (event.type === 'keyup') top.onBack();
};
window.addEventListener('keydown', takeEscape, true);
window.addEventListener('keyup', takeEscape, true);

/** Opens a dialog as the phone's system would, above the whole app. Returns a function that closes it. */
export const openSystemDialog = (
  { className, label, description, role = 'dialog', onBack }: SystemDialog,
  ...content: (Node | string)[]
) => {
  addSystemStyle();
  const dialog = createDomElement('dialog', { className: `system ${className}`, ariaLabel: label, role }, ...content);
  if (description) dialog.ariaDescription = description;
  dialog.tabIndex = -1;
  dialog.addEventListener('click', ({ target, clientX, clientY }) => {
    const { left, right, top, bottom } = dialog.getBoundingClientRect();
    const isInside = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
    if (target === dialog && !isInside) onBack();
  });
  document.body.append(dialog);
  dialog.showModal();
  // The dialog gets the focus, not its first button: Tab leads there.
  dialog.focus();
  const entry = { dialog, onBack };
  opened.push(entry);
  pausePresses();

  return () => {
    const index = opened.indexOf(entry);
    if (index >= 0) opened.splice(index, 1);
    pausePresses();
    dialog.close();
    dialog.remove();
  };
};
