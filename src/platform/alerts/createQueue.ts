/** Hands on one thing at a time: the next one follows when `present` says that the one before is done with. */
export const createQueue = <Item>(present: (item: Item, done: () => void) => void) => {
  const waiting: Item[] = [];
  let isPresenting = false;

  const next = () => {
    const item = waiting.shift();
    isPresenting = item !== undefined;
    if (item === undefined) return;
    let isDone = false;
    present(item, () => {
      if (isDone) return;
      isDone = true;
      next();
    });
  };

  return (item: Item) => {
    waiting.push(item);
    if (!isPresenting) next();
  };
};
