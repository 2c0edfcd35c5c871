/*
 * Wraps the page window and closes the share sheet when it is hidden or unmounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { PageWindow, type PageWindowProps } from '@/elements/modal/PageWindow';
import { useAirPage } from './AirPage';

/** Slides up over the whole tracker. */
export const AirWindow = (props: PageWindowProps) => {
  const { visible } = props;
  const { closeShareSheet } = useAirPage();
  const leave = useEffectEvent(() => closeShareSheet());
  // Only a visible window returns a cleanup, so one that never opened closes nothing.
  useEffect(() => (visible ? () => leave() : undefined), [visible]);
  return <PageWindow {...props} />;
};
