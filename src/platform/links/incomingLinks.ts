import { buildConfig } from '../buildConfig/buildConfig';
import { createListeners } from '../listeners/createListeners';

const scheme = buildConfig.ENV === 'id' ? 'tavoro-id:' : 'korvelle:';

/** Whether the link belongs to this app: a phone's system would hand it back. */
export const isOwnLink = (url: string) => url.startsWith(scheme);

/** Links to the app that are opened by the page itself. They are handled like those from outside. */
export const incomingLinks = createListeners<string>();
