/** Whether the address of a photo has expired. An address without a time counts as valid. */
export const hasExpired = (address: string, now: Date) => {
  const [, seconds] = /Expires=(\d+)/.exec(address) ?? [];
  return seconds !== undefined && Math.floor(now.getTime() / 1000) > Number(seconds);
};
