import { buildConfig } from '../buildConfig/buildConfig';

const listeners = new Set<(url: string) => void>();

const scheme = buildConfig.ENV === 'id' ? 'tavoro-id:' : 'korvelle:';

/** Whether the system would hand this link back to the app itself. */
export const isOwnLink = (url: string) => url.startsWith(scheme);

/** Links that the page itself opens come in as those from outside do. */
export const incomingLinks = {
  hand: (url: string) => {
    for (const listener of [...listeners]) listener(url);
  },
  listen: (listener: (url: string) => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
