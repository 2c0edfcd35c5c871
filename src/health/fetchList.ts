import { orIfNotFound } from '@/api/client/orIfNotFound';

/**
 * Somebody's records: `readList(() => client.get(...), ({ cups }) => cups)`. An answer may lack them by mistake, or because
 * there are none yet. If a second one lacks them too, there are none.
 */
export const fetchList = async <Answer, Item>(
  ask: () => Promise<Answer>,
  pick: (answer: Answer) => Item[] | undefined,
): Promise<Item[]> => {
  const read = async () => {
    const answer = await orIfNotFound<Answer | undefined>(ask(), undefined);
    const list = answer ? pick(answer) : [];
    // Of a bare list `({ entries }) => entries` picks the method of that name.
    return Array.isArray(list) ? list : undefined;
  };
  return (await read()) ?? (await read()) ?? [];
};
