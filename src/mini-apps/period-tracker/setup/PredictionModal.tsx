export type CycleFacts = {
  /** A calendar day, "2026-03-09". */
  lastPeriodStart: string;
  periodDuration: number;
  cycleDuration: number;
};

type Props = {
  visible: boolean;
  /** Fails when no predictions were made. */
  onSave: (facts: CycleFacts) => Promise<unknown>;
  onClose: () => void;
};

export const PredictionModal = (_: Props) => null;
