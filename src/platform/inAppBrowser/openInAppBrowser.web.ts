import { createDomElement } from '../browser/createDomElement';
import { openSystemDialog } from '../browser/openSystemDialog';
import { reportCall } from '../browser/reportCall';
import { reportError } from '../errorReports/reportError';
import { isOwnLink } from '../links/incomingLinks';
import { onLink, openLink } from '../links/links';
import { frameRights } from '../webPage/frameRights';
import { parseHttpUrl } from '../webPage/parseHttpUrl';

/** Shows a page of the web over the app, with a browser's own bar. Other addresses open nothing. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = parseHttpUrl(url);
  if (!address) return;
  reportCall('links', 'open_in_app', { url: address });

  const { host } = new URL(address);
  const frame = createDomElement('iframe', { src: address, title: host });
  const rights = frameRights(address);
  if (rights) frame.setAttribute('sandbox', rights);
  // The system hands the app its own links; only pages of our origin tell where they lead.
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
  // A link brings the app to the front again.
  const stopListening = onLink(leave);
};
