import { element } from './element';
import { addSystemStyle } from './systemStyle';

const STAY = 8000;

/** A notice of the phone that comes into view over the app for a while. */
export const showBanner = ({ title, body, onPress }: { title?: string; body: string; onPress: () => void }) => {
  addSystemStyle();
  const button = element('button', { type: 'button' }, element('strong', {}, title ?? ''), body);
  const banner = element('div', { className: 'system notice', popover: 'manual', role: 'status' }, button);
  const timer = setTimeout(() => banner.remove(), STAY);
  button.addEventListener('click', () => {
    clearTimeout(timer);
    banner.remove();
    onPress();
  });
  document.body.append(banner);
  banner.showPopover();
};
