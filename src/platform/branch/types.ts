/** The service's data of an opened link. */
export type BranchParams = Record<string, unknown>;

export type BranchEvent = { error?: string | null; params?: BranchParams | null };

export type BranchSdk = {
  /** Called for each link that is opened while the app runs. */
  onOpen: (listener: (event: BranchEvent) => void) => () => void;
  /** The data of the link that led to the installation. */
  getFirstReferringParams: () => Promise<BranchParams>;
  /** The data of the link that was opened last. */
  getLatestReferringParams: () => Promise<BranchParams>;
};
