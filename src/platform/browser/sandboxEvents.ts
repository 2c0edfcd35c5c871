import type { DeepLinkData } from '../appsflyer/types';
import type { BranchEvent } from '../branch/types';
import type { FirebaseMessage } from '../firebase/types';

/** What the sandbox can make happen in an open page, as a phone would hear it from its system or a service. */
export type SandboxEvents = {
  /** A link to the app was opened. */
  link: { url: string };
  push:
    | { service: 'firebase'; message: FirebaseMessage }
    | { service: 'onesignal'; notice: { title?: string; body: string; data?: Record<string, unknown> } };
  branch: BranchEvent;
  appsflyer: DeepLinkData;
  /** The person took a picture of the screen. */
  screenshot: Record<string, never>;
  /** From now on no app takes the links whose address begins so; with an empty list all are taken. */
  cannot_open: { prefixes: string[] };
};
