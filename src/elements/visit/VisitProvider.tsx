import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react';
import { type CloseHandler, createVisit, resumeVisit, type Visit } from './createVisit';

const VisitContext = createContext<Visit>(createVisit().visit);
const InFrontContext = createContext(true);

/** The visit to the page or window around this component. */
export const useVisit = () => use(VisitContext);

/** `false` while another page covers this one: animations, sounds and polling should pause. */
export const useIsInFront = () => use(InFrontContext);

/** Keeps the user from closing the window while something is being saved. */
export const useBlockClosing = (isSaving: boolean) => {
  const visit = useVisit();
  useEffect(() => (isSaving ? visit.blockClosing() : undefined), [isSaving, visit]);
};

type Props = {
  /** Covered by another page, but still mounted. */
  isAway?: boolean;
  /** Asks the navigation itself, which knows of a new page before anything is rendered. */
  isFocused?: () => boolean;
  /** The window is closed, though it may still be sliding away. */
  isOver?: boolean;
  /** Closes the page or window. Without it, `visit.close()` closes the parent. */
  leave?: CloseHandler;
  /** Identifies a window. If it lies in another window, its visit is found again by this key (see `resumeVisit`). */
  window?: object;
  /** A function gets `requestClose`, for when the user wants to close the window. */
  children: ReactNode | ((requestClose: CloseHandler) => ReactNode);
};

/** Starts a visit when it is mounted, and ends it when it is unmounted. */
export const VisitProvider = ({ isAway = false, isFocused, isOver = false, leave, window, children }: Props) => {
  const around = useVisit();
  const isInFront = useIsInFront() && !isAway;
  const [{ visit, update, proceed, end, handleUnmount, requestClose }] = useState(() => resumeVisit(around, window));

  useLayoutEffect(() => {
    if (isOver) end();
    else update({ isInFront, isFocused, leave });
  });
  // In an effect, as by then the page that covered this one is gone, with everything it showed.
  useEffect(proceed);
  useEffect(() => handleUnmount, [handleUnmount]);

  return (
    <VisitContext value={visit}>
      <InFrontContext value={isInFront}>
        {typeof children === 'function' ? children(requestClose) : children}
      </InFrontContext>
    </VisitContext>
  );
};
