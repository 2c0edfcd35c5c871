/*
 * Holds the alert on screen outside React: the queue puts it there, and `useShownAlert` redraws
 * the host when it changes.
 */
import { useSyncExternalStore } from 'react';
import type { AlertContent } from './AlertContent';
import { createQueue } from './createQueue';

export type ShownAlert = AlertContent & { close: () => void };

let shown: ShownAlert | undefined;
/**
 * There is room for one listener, hence for one host.
 */
let redraw: (() => void) | undefined;

const change = (alert: ShownAlert | undefined) => {
  shown = alert;
  redraw?.();
};

export const show = createQueue<AlertContent>((content, done) => {
  const close = () => {
    // Must come before `done`, which may put the next alert here at once; emptying afterwards
    // would wipe that out.
    change(undefined);
    done();
  };
  change({ ...content, close });
});

const subscribe = (listener: () => void) => {
  redraw = listener;
  return () => {
    redraw = undefined;
  };
};

/** The alert that the one host draws. */
export const useShownAlert = () => useSyncExternalStore(subscribe, () => shown);
