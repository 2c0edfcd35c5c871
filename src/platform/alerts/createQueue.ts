/** Presents one item at a time: the next one follows when `done` is called. */
export const createQueue = <Item>(present: (item: Item, done: () => void) => void) => {
  /** The first one is being presented. */
  const items: Item[] = [];

  const presentFirst = () => {
    const [item] = items;
    if (item === undefined) return;
    present(item, () => {
      items.shift();
      presentFirst();
    });
  };

  return (item: Item) => {
    items.push(item);
    if (items.length === 1) presentFirst();
  };
};
