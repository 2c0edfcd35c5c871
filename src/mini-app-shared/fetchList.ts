import { orIfNotFound } from '@/api/client/orIfNotFound';

/**
 * Fetches a user's records: `fetchList(() => client.get(...), ({ cups }) => cups)`. A response may lack the list by mistake, or
 * because there are no records yet. Only if a second response lacks it too, the result is `none`.
 */
export const fetchList = async <Answer, Item>(
  ask: () => Promise<Answer>,
  pick: (answer: Answer) => Item[] | undefined,
  none: Item[] = [],
): Promise<Item[]> => {
  const read = async () => {
    const answer = await orIfNotFound<Answer | undefined>(ask(), undefined);
    const list = answer ? pick(answer) : none;
    // If the response is a bare array, `({ entries }) => entries` picks the array's method of that name.
    return Array.isArray(list) ? list : undefined;
  };
  return (await read()) ?? (await read()) ?? none;
};
