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
  /** Called while the app is in front. */
  onMessage: (listener: (message: FirebaseMessage) => Promise<void>) => void;
  /** Called while the app is in the background or not running. */
  onBackgroundMessage: (listener: (message: FirebaseMessage) => Promise<void>) => void;
  /** The token for pushes to this phone. Null if it can't receive any. */
  getToken: () => Promise<string | null>;
  /** The token may change at any time. Returns a function that stops listening. */
  onTokenRefresh: (listener: (token: string) => void) => () => void;
};
