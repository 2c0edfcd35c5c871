import type { DeepLinkData } from '../appsflyer/types';
import type { BranchEvent } from '../branch/types';
import type { FirebaseMessage } from '../firebase/types';

/** Events that the sandbox triggers in an open page, in place of a phone's system or a service. */
export type SandboxEvents = {
  /** A link to the app was opened. */
  link: { url: string };
  push:
    | { service: 'firebase'; message: FirebaseMessage }
    | { service: 'onesignal'; notice: { title?: string; body: string; data?: Record<string, unknown> } };
  branch: BranchEvent;
  appsflyer: DeepLinkData;
  /** The user took a screenshot. */
  screenshot: Record<string, never>;
  /** From now on no app opens links with these prefixes. An empty list resets this. */
  cannot_open: { prefixes: string[] };
};
