import { buildConfig } from '../buildConfig/buildConfig';
import { createListeners } from '../listeners/createListeners';

const scheme = buildConfig.ENV === 'id' ? 'tavoro-id:' : 'korvelle:';

/** Whether the system would hand this link back to the app itself. */
export const isOwnLink = (url: string) => url.startsWith(scheme);

/** Links that the page itself opens come in as those from outside do. */
export const incomingLinks = createListeners<string>();
