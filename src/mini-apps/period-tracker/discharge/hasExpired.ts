/** Whether a photo's address says that its time is over. One that says nothing counts as good. */
export const hasExpired = (address: string, now: Date) => {
  const [, seconds] = /Expires=(\d+)/.exec(address) ?? [];
  return seconds !== undefined && Math.floor(now.getTime() / 1000) > Number(seconds);
};
