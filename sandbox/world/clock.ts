const HOUR = 3_600_000;
const BANGKOK_OFFSET_MS = 7 * HOUR;

/** The sandbox's own time. Tests can move it, to check what happens later. */
export const createClock = () => {
  let ahead = 0;
  const now = () => new Date(Date.now() + ahead);
  return {
    now,
    /** The day in Bangkok, "2025-03-09": the sandbox counts its days there. */
    today: () => new Date(now().getTime() + BANGKOK_OFFSET_MS).toISOString().slice(0, 10),
    moveTo: (moment: Date) => {
      ahead = moment.getTime() - Date.now();
    },
  };
};
