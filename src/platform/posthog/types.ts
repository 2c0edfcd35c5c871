type Json = string | number | boolean | null | Json[] | { [key: string]: Json };

export type Properties = Record<string, Json>;

export type PostHogSettings = {
  key: string | undefined;
  host: string;
  isDisabled: boolean;
};

export type PostHogClient = {
  capture: (event: string, properties?: Properties) => void;
  screen: (name: string, properties?: Properties) => void;
  /** Properties may hold `$set` and `$set_once`. */
  identify: (distinctId: string, properties?: Properties) => void;
  reset: () => void;
};
