export type FirebaseAnalytics = {
  logEvent: (name: string, parameters?: Record<string, unknown>) => void;
  setUserId: (id: string | null) => void;
  setUserProperty: (name: string, value: string | null) => void;
};

export type FirebaseMessage = {
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string };
};

export type FirebaseMessaging = {
  /** While the app is in front. */
  onMessage: (listener: (message: FirebaseMessage) => Promise<void>) => void;
  /** While it is not, or not even started. */
  onBackgroundMessage: (listener: (message: FirebaseMessage) => Promise<void>) => void;
  /** The address of this phone for pushes; null where none can come. */
  getToken: () => Promise<string | null>;
  /** It may change at any time. Gives back what ends the listening. */
  onTokenRefresh: (listener: (token: string) => void) => () => void;
};
