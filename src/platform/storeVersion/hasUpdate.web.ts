/**
 * Asks the sandbox whether there is an update, and rejects if it answers with an error.
 */
export const hasUpdate = async (): Promise<boolean> => {
  const response = await fetch('/sandbox/store');
  if (!response.ok) throw new Error('No store here');
  return (await response.json()).needsUpdate;
};
