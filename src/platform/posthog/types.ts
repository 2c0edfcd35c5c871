/**
 * Describes the analytics client, the settings it is created from and the values its event
 * properties may hold: plain JSON, nested to any depth, so no dates or functions.
 */
type Json = string | number | boolean | null | Json[] | { [key: string]: Json };

export type PostHogProperties = Record<string, Json>;

export type PostHogSettings = {
  key: string | undefined;
  host: string;
  isDisabled: boolean;
};

export type PostHogClient = {
  capture: (event: string, properties?: PostHogProperties) => void;
  screen: (name: string, properties?: PostHogProperties) => void;
  /** Properties may hold `$set` and `$set_once`. */
  identify: (distinctId: string, properties?: PostHogProperties) => void;
  reset: () => void;
};
