import { createDomElement } from '../browser/createDomElement';
import { openSystemDialog } from '../browser/openSystemDialog';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import { reportError } from '../errorReports/reportError';
import { isOwnLink } from '../links/incomingLinks';
import { onLink, openLink } from '../links/links';
import { frameRights } from '../webPage/frameRights';
import { parseHttpUrl } from '../webPage/parseHttpUrl';

/** Opens a web page over the app, with a toolbar like a browser's. Does nothing for other URLs. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = parseHttpUrl(url);
  if (!address) return;
  sendCallToSandbox('links', 'open_in_app', { url: address });

  const { host } = new URL(address);
  const frame = createDomElement('iframe', { src: address, title: host });
  const rights = frameRights(address);
  if (rights) frame.setAttribute('sandbox', rights);
  // On a phone the system hands links to the app back to it. Here that works for pages of our own origin only.
  frame.addEventListener('load', () => {
    frame.contentDocument?.defaultView?.navigation?.addEventListener('navigate', (event) => {
      if (isOwnLink(event.destination.url)) openLink(event.destination.url).catch(reportError);
    });
  });
  const button = createDomElement('button', { type: 'button', ariaLabel: 'Close' }, '✕');
  const leave = () => {
    stopListening();
    close();
  };
  const close = openSystemDialog(
    { className: 'browser', label: host, onBack: leave },
    createDomElement('header', {}, button, host),
    frame,
  );
  button.addEventListener('click', leave);
  // A link to the app brings it to the front again.
  const stopListening = onLink(leave);
};
