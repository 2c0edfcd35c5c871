import { reportError } from '../errorReports/reportError';

/** The services whose phone SDK is simulated in the browser. */
type SimulatedService =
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

type SimulatedCall = { service: SimulatedService; name: string; payload: unknown };

const ADDRESS = '/sandbox/events';

let waiting: SimulatedCall[] = [];
let isSending = false;
/** The page isn't served by the sandbox, so nobody collects the calls. */
let hasNoSandbox = false;

const takeAll = () => {
  const calls = waiting;
  waiting = [];
  return JSON.stringify(calls);
};

/** One request at a time, as the order of the calls is checked. */
const send = async () => {
  if (isSending) return;
  isSending = true;
  while (waiting.length > 0 && !hasNoSandbox) {
    const headers = { 'content-type': 'application/json' };
    try {
      hasNoSandbox = !(await fetch(ADDRESS, { method: 'POST', headers, body: takeAll(), keepalive: true })).ok;
    } catch (error) {
      hasNoSandbox = true;
      reportError(error, { unless: 'TypeError' });
    }
  }
  isSending = false;
};

/** Reports a call to the sandbox that the phone would have made to a service. */
export const sendCallToSandbox = (service: SimulatedService, name: string, payload: unknown = null) => {
  if (hasNoSandbox) return;
  waiting.push({ service, name, payload });
  send();
};

// Calls that still wait are sent when the page is closed.
window.addEventListener('pagehide', () => {
  if (waiting.length > 0 && !hasNoSandbox) navigator.sendBeacon(ADDRESS, takeAll());
});
