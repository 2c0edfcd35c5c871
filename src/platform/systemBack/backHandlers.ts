type BackHandler = { depth: number; handle: () => boolean };

let handlers: BackHandler[] = [];
let nextDepth = 0;

/** A component renders after its parents, and before the components that it opens later. So a higher number is further inside. */
export const takeDepth = () => nextDepth++;

export const addBackHandler = (handler: BackHandler) => {
  handlers = [...handlers, handler].sort((a, b) => b.depth - a.depth);
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
};

/** Asks the innermost handler first, until one returns true. */
export const handleBack = () => handlers.some(({ handle }) => handle());
