type Props = {
  visible: boolean;
  userId: string;
  /** Reads the entries again; fails when they don't come. */
  onRefreshEntries: () => Promise<unknown>;
  onChatWithGynecologist: () => void;
  onClose: () => void;
};

export const VaginalDischargeAnalyzer = (_: Props) => null;
