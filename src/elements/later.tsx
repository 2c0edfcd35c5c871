import { type ComponentType, useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { afterLaunch } from '@/platform/launchScreen/launchScreen';
import { ErrorBoundary } from './ErrorBoundary';

const PAUSE = 2000;

const Nothing = () => null;

/**
 * A part that its page can be read without, such as a dialog or a carousel. Its code is fetched when it is first drawn;
 * until it is there, `Waiting` is drawn in its place and should take the same room. Such a part also leaves the app's
 * first moments to the text and the pictures. On the phone the code is at hand. A part that throws leaves
 * `Waiting` in its place; without one it takes its page along, or a press would do nothing.
 */
export const later = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props> = Nothing,
): ComponentType<Props> => {
  const loadInTime = Waiting === Nothing ? load : () => afterLaunch.then(load);
  let loaded: ComponentType<Props> | undefined;

  return (props) => {
    const [Part, setPart] = useState(() => loaded);

    useEffect(() => {
      if (Part) return;
      let isWanted = true;
      const fetchPart = () => {
        const show = (part: ComponentType<Props>) => {
          loaded = part;
          setPart(() => part);
        };
        const retry = (error: unknown) => {
          reportError(error);
          setTimeout(() => isWanted && fetchPart(), PAUSE);
        };
        loadInTime().then(show, retry);
      };
      fetchPart();
      return () => {
        isWanted = false;
      };
    }, []);

    const waiting = <Waiting {...props} />;
    if (!Part) return waiting;
    const part = <Part {...props} />;
    return Waiting === Nothing ? part : <ErrorBoundary instead={() => waiting}>{part}</ErrorBoundary>;
  };
};
