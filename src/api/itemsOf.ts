/** The records of a listing's answers, one page after another. */
export const itemsOf = <Item>(answers: ({ data?: Item[] } | undefined)[] = []) =>
  answers.flatMap((answer) => answer?.data ?? []);
