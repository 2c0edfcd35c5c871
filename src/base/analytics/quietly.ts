/** Counting what people do must never get in their way: whatever fails here ends here. */
export const quietly = async (work: () => unknown): Promise<void> => {
  try {
    await work();
  } catch {}
};
