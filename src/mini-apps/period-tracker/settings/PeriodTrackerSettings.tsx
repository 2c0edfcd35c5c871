type Props = {
  visible: boolean;
  userId: string;
  /** Reads the entries again; fails when they don't come. */
  onDataReset: () => Promise<unknown>;
  /** Closes the settings and opens the questions about the cycle. */
  onOpenOnboarding: () => void;
  onClose: () => void;
};

export const PeriodTrackerSettings = (_: Props) => null;
