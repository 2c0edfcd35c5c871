/**
 * The records of a listing's answers, one page after another. An answer without records, or a record without its content,
 * holds back none of the others.
 */
export const itemsOf = <Item extends { attributes: unknown }>(answers: ({ data: Item[] } | undefined)[] = []) =>
  answers.flatMap((answer) => answer?.data ?? []).filter((item) => item?.attributes);
