/** Whose phone part the browser build plays. */
export type PlayedService =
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
  | 'tiktok';

type PlayedCall = { service: PlayedService; name: string; payload: unknown };

const ADDRESS = '/sandbox/events';

const waiting: PlayedCall[] = [];
let isSending = false;
/** Some other server shows the page: nobody collects. */
let isAlone = false;

const send = async () => {
  if (isSending) return;
  isSending = true;
  for (let call = waiting[0]; call && !isAlone; call = waiting[0]) {
    try {
      const response = await fetch(ADDRESS, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(call),
        keepalive: true,
      });
      isAlone = !response.ok;
    } catch {
      isAlone = true;
    }
    waiting.shift();
  }
  isSending = false;
};

/** Tells the sandbox what the phone would have handed to a service. One after the other: their order is looked at. */
export const reportCall = (service: PlayedService, name: string, payload: unknown = null) => {
  if (isAlone) return;
  waiting.push({ service, name, payload });
  send();
};

/** What waits behind a call on its way goes out with the page. */
globalThis.addEventListener?.('pagehide', () => {
  if (isAlone) return;
  for (const call of waiting.splice(1)) {
    navigator.sendBeacon(ADDRESS, new Blob([JSON.stringify(call)], { type: 'application/json' }));
  }
});
