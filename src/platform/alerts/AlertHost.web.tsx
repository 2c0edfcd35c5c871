/*
 * Draws the alert held by `shownAlert` as a modal dialog. `AlertHost` mounts the dialog when there
 * is an alert, and its handlers end in the alert's `close`, which empties the store and lets the
 * queue go on.
 */
import { type KeyboardEvent, useEffect, useId, useRef } from 'react';
import type { AlertButton } from './AlertContent';
import { alertStyle } from './alertStyle';
import { type ShownAlert, useShownAlert } from './shownAlert';

const AlertDialog = ({ title, message, buttons, cancelable, close }: ShownAlert) => {
  const id = useId();
  const dialog = useRef<HTMLDialogElement>(null);

  // Only `showModal` lifts the dialog above the page and makes the rest inert; the `open`
  // attribute wouldn't.
  useEffect(() => dialog.current?.showModal(), []);

  const press = ({ onPress }: AlertButton) => {
    // The action runs while this alert is still first in its queue, so an alert that it adds there
    // waits for `close`.
    onPress?.();
    close();
  };

  // Modals below close on Escape when the key comes up: it must not reach them, and this must not be gone before.
  const onKeyDown = (event: KeyboardEvent) => {
    // Otherwise the browser would close the dialog itself, while the store still held the alert.
    if (event.key === 'Escape') event.preventDefault();
  };
  const onKeyUp = (event: KeyboardEvent) => {
    // React listens at its root, so this keeps the event from bubbling on to listeners of the
    // document and the window.
    event.nativeEvent.stopPropagation();
    if (event.key === 'Escape' && cancelable) close();
  };

  return (
    <dialog
      ref={dialog}
      className="alert"
      role="alertdialog"
      aria-labelledby={`${id}-title`}
      aria-describedby={message ? `${id}-message` : undefined}
      onKeyDown={onKeyDown}
      onKeyUp={onKeyUp}
      onClick={({ target }) => cancelable && target === dialog.current && close()}
    >
      <style>{alertStyle}</style>
      <div className="alert-box">
        <h2 id={`${id}-title`}>{title}</h2>
        {message && <p id={`${id}-message`}>{message}</p>}
        <div className="alert-buttons">
          {buttons.map((button, index) => (
            <button key={index} type="button" data-style={button.style} onClick={() => press(button)}>
              {button.text}
            </button>
          ))}
        </div>
      </div>
    </dialog>
  );
};

/** Draws the alerts as an Android phone does, above whatever is open. */
export const AlertHost = () => {
  const alert = useShownAlert();
  return alert ? <AlertDialog {...alert} /> : null;
};
