export type PushNotification = { title?: string; body: string; data: Record<string, unknown> };

export type OneSignalService = {
  start: (appId: string, options: { isVerbose: boolean }) => void;
  login: (externalId: string) => void;
  logout: () => void;
  addTags: (tags: Record<string, string>) => void;
  /** Sets a value that can trigger in-app messages. */
  addTrigger: (key: string, value: string) => void;
  addOutcome: (name: string, value?: number) => void;
  /** The service's id of the user; null while it knows none. */
  getOneSignalId: () => Promise<string | null>;
  /** Asks for the permission. If it was refused for good, opens the system's settings. */
  requestPermission: () => Promise<unknown>;
  /** Called when a push arrives while the app is in front. The push is shown in any case. */
  onArrival: (listener: (notification: PushNotification) => void) => () => void;
  onPress: (listener: (notification: PushNotification) => void) => () => void;
};
