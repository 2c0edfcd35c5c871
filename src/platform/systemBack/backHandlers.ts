type BackHandler = { depth: number; handle: () => boolean };

let handlers: BackHandler[] = [];
let nextDepth = 0;

/** A component draws after those around it and before what it opens later: the order tells who is inside whom. */
export const takeDepth = () => nextDepth++;

export const addBackHandler = (handler: BackHandler) => {
  handlers = [...handlers, handler].sort((a, b) => b.depth - a.depth);
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
};

/** Asks from the inside out until one has taken it. */
export const handleBack = () => handlers.some(({ handle }) => handle());
