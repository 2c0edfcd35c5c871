import { pausePresses } from '../gestures/pressPause';
import { createDomElement } from './createDomElement';
import { addSystemStyle } from './systemStyle';

type SystemDialog = {
  /** Of its looks. */
  className: string;
  /** Its name for screen readers, and what else they say of it. */
  label: string;
  description?: string;
  role?: 'dialog' | 'alertdialog';
  /** Escape, the Back button, a press beside it. */
  onBack: () => void;
};

type Opened = { dialog: HTMLDialogElement; onBack: () => void };

const opened: Opened[] = [];

/**
 * Escape is for the topmost one and reaches nothing below. It counts when the key comes up: the app's own modals close
 * then, and would take the key of a window that has gone before.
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

/** Opens a window of the phone's own, above all that the app shows, and returns what closes it. */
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
  // No button is chosen beforehand: the first Tab leads to the first one.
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
