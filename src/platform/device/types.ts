export type Device = Readonly<{
  applicationName: string;
  /** The version that people see, like 3.12.7. */
  readableVersion: string;
  buildNumber: string;
  /** Android's API level. */
  apiLevel: number;
}>;
