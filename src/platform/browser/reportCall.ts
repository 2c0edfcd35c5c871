import { reportError } from '../errorReports/reportError';

/** The services whose phone SDK is simulated in the browser. */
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
/** The page isn't served by the sandbox, so nobody collects the calls. */
let isAlone = false;

const takeAll = () => {
  const calls = waiting;
  waiting = [];
  return JSON.stringify(calls);
};

/** One request at a time, as the order of the calls is checked. */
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

/** Reports to the sandbox what the phone would have passed to a service. */
export const reportCall = (service: PlayedService, name: string, payload: unknown = null) => {
  if (isAlone) return;
  waiting.push({ service, name, payload });
  send();
};

// Calls that still wait are sent when the page is closed.
window.addEventListener('pagehide', () => {
  if (waiting.length > 0 && !isAlone) navigator.sendBeacon(ADDRESS, takeAll());
});
