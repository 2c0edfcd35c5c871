import { showAlert } from '../alerts/showAlert';
import { onSandboxEvent } from '../browser/onSandboxEvent';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import { ExpectedError } from '../errorReports/reportError';
import { pausePresses } from '../gestures/pressPause';
import { incomingLinks, isOwnLink } from './incomingLinks';

/** Prefixes of links that no app takes, as set by the sandbox. */
let refused: string[] = [];
onSandboxEvent('cannot_open', ({ prefixes }) => {
  refused = prefixes;
});

const isTaken = (url: string) => URL.canParse(url) && !refused.some((prefix) => url.startsWith(prefix));

export const canOpenLink = async (url: string): Promise<boolean> => isTaken(url);

/** Web pages open in a new tab. Links to other apps are only reported to the sandbox. */
export const openLink = async (url: string): Promise<void> => {
  pausePresses();
  if (!isTaken(url)) throw new ExpectedError(`Nothing opens ${url}`);
  sendCallToSandbox('links', 'open', { url });
  if (isOwnLink(url)) incomingLinks.notify(url);
  else if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
};

/** A page can't open the browser's settings, only say where they are. */
export const openAppSettings = async (): Promise<void> => {
  sendCallToSandbox('links', 'open_settings');
  showAlert('Settings', 'What this app may use is set in your browser, beside the address of the page.');
};

export const openNotificationSettings = async (): Promise<void> => {
  sendCallToSandbox('links', 'open_notification_settings');
  showAlert(
    'Notifications',
    'Whether this app may send you notifications is set in your browser, beside the address of the page.',
  );
};

/** The link is in the page's URL: "/?link=korvelle://product/details/42". */
export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

export const onLink = (listener: (url: string) => void) => {
  const stopOwn = incomingLinks.add(listener);
  const stopOutside = onSandboxEvent('link', ({ url }) => listener(url));
  return () => {
    stopOwn();
    stopOutside();
  };
};
