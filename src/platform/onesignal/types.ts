export type PushNotice = { title?: string; body: string; data: Record<string, unknown> };

export type OneSignalService = {
  start: (appId: string, options: { isVerbose: boolean }) => void;
  login: (externalId: string) => void;
  logout: () => void;
  addTags: (tags: Record<string, string>) => void;
  /** What in-app messages are shown by. */
  addTrigger: (key: string, value: string) => void;
  addOutcome: (name: string, value?: number) => void;
  /** The service's id of the user; null while it knows none. */
  getOneSignalId: () => Promise<string | null>;
  /** Asks for the permission; once refused for good, leads to the system's settings. */
  requestPermission: () => Promise<unknown>;
  /** A push arrives while the app is in front. It is shown in any case. */
  onArrival: (listener: (notice: PushNotice) => void) => () => void;
  onPress: (listener: (notice: PushNotice) => void) => () => void;
};
