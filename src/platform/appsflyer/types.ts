/** Which of the three fields has the value depends on how the link was opened. */
export type DeepLinkData = { data?: { deep_link_value?: string }; deepLinkValue?: string; deep_link_value?: string };

export type AppsFlyer = {
  /** Rejects when the service can't be reached. */
  start: (settings: { devKey: string; appId: string }) => Promise<void>;
  logEvent: (name: string, values: Record<string, unknown>) => Promise<void>;
  onDeepLink: (listener: (event: DeepLinkData) => void) => () => void;
};
