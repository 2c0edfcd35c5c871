import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react';
import { type CloseHandler, createVisit, resumeVisit, type Visit } from './createVisit';

const VisitContext = createContext<Visit>(createVisit().visit);
const InFrontContext = createContext(true);

/** The visit to the page or the window's opening that this belongs to. */
export const useVisit = () => use(VisitContext);

/** Whether that place is in front: what moves, sounds or asks again by itself rests while it isn't. */
export const useIsInFront = () => use(InFrontContext);

/** While something is being saved, the window around it can't be closed. */
export const useBlockClosing = (isSaving: boolean) => {
  const visit = useVisit();
  useEffect(() => (isSaving ? visit.blockClosing() : undefined), [isSaving, visit]);
};

type Props = {
  /** It is there, but something else is shown. */
  isAway?: boolean;
  /** Knows that before it is drawn. */
  isFocused?: () => boolean;
  /** They have closed it; it may still be sliding away. */
  isOver?: boolean;
  /** Closes it; else what is around it closes. */
  leave?: CloseHandler;
  /** Which window this is. One that lies in another is taken away with it for a moment, and goes on by this name. */
  window?: object;
  /** A function gets what a wish to close it calls. */
  children: ReactNode | ((requestClose: CloseHandler) => ReactNode);
};

/** Around all that belongs to one visit. It lasts as long as this is drawn. */
export const VisitProvider = ({ isAway = false, isFocused, isOver = false, leave, window, children }: Props) => {
  const around = useVisit();
  const isInFront = useIsInFront() && !isAway;
  const [{ visit, update, proceed, end, handleUnmount, requestClose }] = useState(() => resumeVisit(around, window));

  useLayoutEffect(() => {
    if (isOver) end();
    else update({ isInFront, isFocused, leave });
  });
  // By now what lay above has gone, with all that it showed.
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
