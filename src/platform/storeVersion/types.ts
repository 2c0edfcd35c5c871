export type StoreVersion = {
  /** The app's page in the store. */
  url: string;
  /** The store has a newer version than the one installed. */
  needsUpdate: boolean;
};
