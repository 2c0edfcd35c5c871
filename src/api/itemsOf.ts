/** All records of a paged list, from the answers of its pages. */
export const itemsOf = <Item>(answers: ({ data?: Item[] } | undefined)[] = []) =>
  answers.flatMap((answer) => answer?.data ?? []);
