import { reportError } from '../errorReports/reportError';

/** Whose phone part the browser build plays. */
type PlayedService =
  | 'appsflyer'
  | 'branch'
  | 'facebook'
  | 'firebase'
  | 'haptics'
  | 'links'
  | 'onesignal'
  | 'posthog'
  | 'sentry'
  | 'share'
  | 'store'
  | 'tiktok';

type PlayedCall = { service: PlayedService; name: string; payload: unknown };

const ADDRESS = '/sandbox/events';

let waiting: PlayedCall[] = [];
let isSending = false;
/** Some other server shows the page: nobody collects. */
let isAlone = false;

const takeAll = () => {
  const calls = waiting;
  waiting = [];
  return JSON.stringify(calls);
};

/** One after the other: the order of the calls is looked at. */
const send = async () => {
  if (isSending) return;
  isSending = true;
  while (waiting.length > 0 && !isAlone) {
    const headers = { 'content-type': 'application/json' };
    try {
      isAlone = !(await fetch(ADDRESS, { method: 'POST', headers, body: takeAll(), keepalive: true })).ok;
    } catch (error) {
      isAlone = true;
      reportError(error, { unless: 'TypeError' });
    }
  }
  isSending = false;
};

/** Tells the sandbox what the phone would have handed to a service. */
export const reportCall = (service: PlayedService, name: string, payload: unknown = null) => {
  if (isAlone) return;
  waiting.push({ service, name, payload });
  send();
};

// What still waits goes out with the page.
window.addEventListener('pagehide', () => {
  if (waiting.length > 0 && !isAlone) navigator.sendBeacon(ADDRESS, takeAll());
});
