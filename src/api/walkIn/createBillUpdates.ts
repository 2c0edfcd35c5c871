import { reportError } from '@/platform/errorReports/reportError';
/** What a bill is asked to hold. */
export type BillValues = { consumption?: number; location_id?: number };

type Update = { values: BillValues; cancel: () => void; ended: Promise<unknown> };

const withoutMissing = (values: BillValues): BillValues =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));

/**
 * Keeps a bill in step with a form that changes faster than the marketplace answers. A new update cancels the one under
 * way, and whatever has not been confirmed goes along with the next: no typed amount is lost to a change of branch.
 */
export const createBillUpdates = <Answer>(
  send: (id: number, values: BillValues, signal: AbortSignal) => Promise<Answer>,
) => {
  /** By bill, the last update as long as it is not confirmed. */
  const open = new Map<number, Update>();

  return {
    update: async (id: number, values: BillValues) => {
      const last = open.get(id);
      last?.cancel();
      const wanted = { ...last?.values, ...withoutMissing(values) };
      const controller = new AbortController();
      const answer = send(id, wanted, controller.signal);
      const update = { values: wanted, cancel: () => controller.abort(), ended: answer.catch(reportError) };
      open.set(id, update);
      await answer;
      if (open.get(id) === update) open.delete(id);
      return answer;
    },

    /** For what must not cross an update: waits until none is under way. */
    whenQuiet: async (id: number) => {
      let last: Update | undefined;
      while (open.get(id) !== last) {
        last = open.get(id);
        await last?.ended;
      }
    },
  };
};
