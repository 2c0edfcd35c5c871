/** What the service knows of an opened link. */
export type BranchParams = Record<string, unknown>;

export type BranchEvent = { error?: string | null; params?: BranchParams | null };

export type BranchSdk = {
  /** Each link that opens the app while it runs. */
  onOpen: (listener: (event: BranchEvent) => void) => () => void;
  /** Of the link that led to this install. */
  getFirstReferringParams: () => Promise<BranchParams>;
  /** Of the link opened last. */
  getLatestReferringParams: () => Promise<BranchParams>;
};
