/** The value is in one of three places, after the way by which the link came. */
export type DeepLinkData = { data?: { deep_link_value?: string }; deepLinkValue?: string; deep_link_value?: string };

export type AppsFlyer = {
  /** Rejects when the service can't be reached. */
  start: (settings: { devKey: string; appId: string }) => Promise<void>;
  logEvent: (name: string, values: Record<string, unknown>) => Promise<void>;
  onDeepLink: (listener: (event: DeepLinkData) => void) => () => void;
};
