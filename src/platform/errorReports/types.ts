type StackFrame = { filename?: string; module?: string; function?: string; package?: string };

/** What a filter may look at: the errors of an event, the first one being what went wrong. */
export type ErrorEvent = {
  exception?: {
    values?: {
      type?: string;
      value?: string;
      mechanism?: { type: string };
      stacktrace?: { frames?: StackFrame[] };
    }[];
  };
};

export type ErrorReportSettings = {
  /** Without an address nothing is reported. */
  dsn: string | undefined;
  release: string;
  dist: string;
  environment: string;
  /** Errors whose message holds one of these stay here. */
  ignoredMessages: string[];
  isWanted: (event: ErrorEvent) => boolean;
};
