export type ErrorReportSettings = {
  /** Without an address nothing is reported. */
  dsn: string | undefined;
  release: string;
  dist: string;
  environment: string;
  /** Errors whose message holds one of these stay here. */
  ignoredMessages: string[];
};
