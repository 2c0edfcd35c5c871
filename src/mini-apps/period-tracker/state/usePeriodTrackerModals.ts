import { useState } from 'react';
import { useVisit } from '@/elements/visit/VisitProvider';
import type { PeriodEntry } from '../api/endpoints';

/** The tracker's windows, and the props with which each of them is opened. */
type Windows = {
  /** An empty date stands for today. */
  addLog: { defaultDate: string };
  entryDetails: { entry: PeriodEntry };
  predictionDetails: { entry: PeriodEntry };
  dischargeDetails: { entry: PeriodEntry };
  dayDetails: { date: string; entries: PeriodEntry[] };
  calendar: object;
  dischargeAnalyzer: object;
  cycleSetup: object;
  settings: object;
};

type Name = keyof Windows;

/** How long a window takes to slide away. */
const MODAL_CLOSES_MS = 200;

/** Opens and closes the tracker's windows, one at a time. */
export const usePeriodTrackerModals = () => {
  const visit = useVisit();
  const [opened, setOpened] = useState<{ name: Name; about: object }>();

  const close = (name: Name) => setOpened((before) => (before?.name === name ? undefined : before));

  return {
    open: <Opened extends Name>(name: Opened, about: Windows[Opened]) => setOpened({ name, about }),
    close,
    /** Closes a window, and goes on once it has slid away. */
    closeThen: (name: Name, next: () => void) => {
      close(name);
      setTimeout(() => visit.runWhenInFront(next), MODAL_CLOSES_MS);
    },
    /** The props for a window. */
    shown: <Shown extends Name>(name: Shown) => ({
      onClose: () => close(name),
      ...(opened?.name === name
        ? { visible: true as const, ...(opened.about as Windows[Shown]) }
        : { visible: false as const }),
    }),
  };
};

export type PeriodTrackerModals = ReturnType<typeof usePeriodTrackerModals>;
