export type ErrorReportSettings = {
  /** The service's URL. Without it nothing is reported. */
  dsn: string | undefined;
  release: string;
  dist: string;
  environment: string;
  /** Errors whose message contains one of these aren't reported. */
  ignoredMessages: string[];
};
