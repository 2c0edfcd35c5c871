/*
 * Shows a notification on top of the page for eight seconds, or until it is pressed.
 */
import { createDomElement } from './createDomElement';
import { addSystemStyle } from './systemStyle';

const BANNER_TIME_MS = 8000;

/** Shows a notification as a phone would, over the app for a while. */
export const showBanner = ({ title, body, onPress }: { title?: string; body: string; onPress: () => void }) => {
  addSystemStyle();
  const button = createDomElement('button', { type: 'button' }, createDomElement('strong', {}, title ?? ''), body);
  // A `manual` popover isn't closed by Escape or a click elsewhere, so only the timer and the
  // button remove it.
  const banner = createDomElement('div', { className: 'system notice', popover: 'manual', role: 'status' }, button);
  const timer = setTimeout(() => banner.remove(), BANNER_TIME_MS);
  button.addEventListener('click', () => {
    clearTimeout(timer);
    banner.remove();
    onPress();
  });
  document.body.append(banner);
  // Works only once the banner is in the document, and lifts it above dialogs that are already
  // open.
  banner.showPopover();
};
